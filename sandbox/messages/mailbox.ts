import type { ServerId } from '../../src/core/api/normalize';
import type { MessageCenterMessage } from '../../src/features/messages/inbox/types';
import type { PlanInfo } from '../../src/features/plan/coverage/types';
import type { Language } from '../language.ts';
import type { Localized, SandboxMember, SandboxPlan } from '../members/types.ts';
import { makePdf } from '../pdf.ts';
import { rememberedFor, type World } from '../world.ts';

import {
  announcements,
  conversations,
  manyThreads,
  oddThreads,
  type Letter,
  type Thread,
} from './letters.ts';

export interface StoredFile {
  fileName: string;
  type: string;
  content: () => Uint8Array<ArrayBuffer>;
}

export interface StoredMessage extends Omit<Thread, 'letters'>, Pick<Letter, 'body' | 'isSent' | 'isUnread'> {
  msgId: ServerId;
  /** The ids of the earlier messages in its thread. */
  replyChain: ServerId[];
  createdAt: number;
  files: StoredFile[];
}

export interface Mailbox {
  /** Latest first. */
  messages: StoredMessage[];
  nextId: number;
  hasNumericIds: boolean;
}

const [labBill, ...otherConversations] = conversations;
const ordinary = [...otherConversations, ...announcements];
const ordinaryCount = ordinary.flatMap(({ letters }) => letters).length;

const [fluShot, , welcome] = announcements;

const threadsByMember: Record<string, () => Thread[]> = {
  elena: () => [labBill, ...ordinary],
  marcus: () => [labBill, ...ordinary],
  jordan: () => [],
  priya: () => [fluShot, welcome],
  grace: () => [...ordinary, ...manyThreads(1000 - ordinaryCount)],
  victor: () => [...ordinary, ...oddThreads],
  noah: () => [welcome],
};

const sampleFile = (fileName: string): StoredFile => ({
  fileName,
  type: 'application/pdf',
  content: () => makePdf(fileName, ['This is a sample attachment.']),
});

export function addMessage(mailbox: Mailbox, message: Omit<StoredMessage, 'msgId'>): StoredMessage {
  const id = mailbox.nextId++;
  const added = { ...message, msgId: mailbox.hasNumericIds ? id : String(id) };
  mailbox.messages.unshift(added);
  return added;
}

const replyTo = (subject: string | Localized) =>
  typeof subject === 'string' ? `Re: ${subject}` : { en: `Re: ${subject.en}`, es: `Re: ${subject.es}` };

function createMailbox(member: SandboxMember, world: World): Mailbox {
  const mailbox: Mailbox = { messages: [], nextId: 510_001, hasNumericIds: member.id === 'victor' };
  for (const { letters, subject, ...thread } of threadsByMember[member.id]?.() ?? ordinary) {
    const replyChain: ServerId[] = [];
    for (const { hoursAgo, files = [], ...letter } of letters) {
      const { msgId } = addMessage(mailbox, {
        ...thread,
        ...letter,
        subject: replyChain.length > 0 ? replyTo(subject) : subject,
        replyChain: [...replyChain],
        createdAt: world.now() - hoursAgo * 3_600_000,
        files: files.map(sampleFile),
      });
      replyChain.push(msgId);
    }
  }
  mailbox.messages.sort((a, b) => b.createdAt - a.createdAt);
  return mailbox;
}

export const mailboxOf = rememberedFor(createMailbox);

export const threadIdOf = ({ replyChain, msgId }: StoredMessage) => replyChain[0] ?? msgId;

export const docIdOf = ({ msgId }: StoredMessage, index: number): ServerId =>
  typeof msgId === 'number' ? msgId * 10 + index : `D${msgId}${index}`;

const inLanguage = (text: string | Localized, language: Language) =>
  typeof text === 'string' ? text : text[language];

export function toRecord(
  message: StoredMessage,
  language: Language,
  plan: SandboxPlan,
  planInfo?: PlanInfo,
): MessageCenterMessage {
  const { msgId, replyChain, eventType, files } = message;
  return {
    msgId,
    originalMsgId: replyChain[0],
    replyChain,
    responseType: message.isSent ? 'IN' : 'OUT',
    eventType,
    msgSubject: inLanguage(message.category, language),
    msgSubjectLine: inLanguage(message.subject, language),
    msgBody: Buffer.from(inLanguage(message.body, language)).toString('base64'),
    createdAt: new Date(message.createdAt).toISOString(),
    viewFlag: message.isUnread ? 'N' : 'Y',
    atchFlag: files.length > 0 ? 'Y' : 'N',
    attachments: files.map(({ fileName }, index) => ({ fileName, docId: docIdOf(message, index) })),
    groupNbr: planInfo?.groupNumber,
    subscriberNbr: planInfo?.idNumber ?? undefined,
    caseNbr: eventType.endsWith('CLINICAL') ? `CS-${threadIdOf(message)}` : '',
    _links:
      files.length > 0
        ? { retrieveAttachments: { href: `/api/plans/${plan.policyId}/documents/message-attachment` } }
        : {},
  };
}
