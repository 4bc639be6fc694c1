import { html } from 'hono/html';

import type { MessageCategoriesResponse, MessageListResponse } from '../../src/features/messages/inbox/types';
import { coveragesOf } from '../coverage/policies.ts';
import { errorResponse } from '../errors.ts';
import { automaticReply, categories } from '../messages/letters.ts';
import {
  addMessage,
  docIdOf,
  mailboxOf,
  threadIdOf,
  toRecord,
  type StoredFile,
} from '../messages/mailbox.ts';
import { record } from '../recorder.ts';
import { languageOf } from '../request.ts';

import type { PlanArea } from './area.ts';

const notFound = () => errorResponse(404, 'There is no such message.');

async function storeFile(file: File): Promise<StoredFile> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  return { fileName: file.name, type: file.type, content: () => bytes };
}

const toHtml = (text: string) =>
  text
    .split(/\n+/)
    .map((line) => String(html`<p>${line}</p>`))
    .join('');

/** The secure message center. Every message that the member sends gets a reply at once. */
export const messages: PlanArea = (routes, world) => {
  routes.post('/customerServiceMessages', (c) => {
    const { member, plan } = c.var;
    const language = languageOf(c);
    const [policy] = coveragesOf(member, plan, new Date(world.now()).getFullYear(), language);
    const { planInfo } = policy.medical ?? policy.prescriptionDrug ?? policy.dental ?? {};
    return c.json<MessageListResponse>({
      messages: mailboxOf(world, member).messages.map((message) =>
        toRecord(message, language, plan, planInfo),
      ),
      isDentalOnlyMember: plan.record.benefitsType === 'Dental',
      _links: { categories: { href: `/api/plans/${plan.policyId}/customerServiceCategories` } },
    });
  });

  routes.get('/customerServiceCategories', (c) => {
    if (c.req.header('redirectURI') !== '/{mid}/categories')
      return errorResponse(400, 'redirectURI is wrong.');
    const language = languageOf(c);
    return c.json<MessageCategoriesResponse>({
      categories: categories.map((label, index) => ({ sequence: index + 1, label: label[language] })),
    });
  });

  routes.post('/customerServiceCreateMessage', async (c) => {
    const parts = await c.req.parseBody({ all: true });
    const { uibMessage: json, files: fileParts = [] } = parts;
    if (Object.keys(parts)[0] !== 'uibMessage' || typeof json !== 'string') {
      return errorResponse(400, 'The first part must be "uibMessage".');
    }
    const files = [fileParts].flat();
    if (files.length > 5 || !files.every((file) => typeof file !== 'string')) {
      return errorResponse(400, 'Expected up to five files.');
    }
    const draft: Record<string, string> = JSON.parse(json);
    const { msgId, msgSubject: category, msgSubjectLine: subject, msgBody } = draft;
    if (!msgBody || !subject || !(msgId || category)) return errorResponse(400, 'The message is incomplete.');

    const mailbox = mailboxOf(world, c.var.member);
    const previous = mailbox.messages.find((message) => threadIdOf(message) === msgId);
    if (msgId && !previous) return notFound();
    record(world, 'sentMessages', [draft]);
    const common = { eventType: previous?.eventType ?? 'NON-CLINICAL', category };
    const sent = addMessage(mailbox, {
      ...common,
      subject,
      isSent: true,
      body: toHtml(msgBody),
      replyChain: previous ? [...previous.replyChain, previous.msgId] : [],
      createdAt: world.now(),
      files: await Promise.all(files.map(storeFile)),
    });
    addMessage(mailbox, {
      ...common,
      subject: subject.startsWith('Re: ') ? subject : `Re: ${subject}`,
      isUnread: true,
      body: automaticReply,
      replyChain: [...sent.replyChain, sent.msgId],
      createdAt: sent.createdAt + 1,
      files: [],
    });
    return c.json({ msgId: sent.msgId });
  });

  routes.post('/customerServiceMessageUpdate', async (c) => {
    const update = await c.req.json<Record<string, string>>();
    const mailbox = mailboxOf(world, c.var.member);
    const message = mailbox.messages.find(({ msgId }) => msgId === update.msgId);
    if (!message) return notFound();
    if (update.eventType !== message.eventType.toUpperCase())
      return errorResponse(400, 'eventType is wrong.');
    if (update.isDeleted === 'Y') mailbox.messages = mailbox.messages.filter((other) => other !== message);
    else if (/^[YN]$/.test(update.isViewed)) message.isUnread = update.isViewed === 'N';
    else return errorResponse(400, 'There is nothing to update.');
    record(world, 'messageUpdates', [update]);
    return c.json({});
  });

  routes.post('/documents/message-attachment', async (c) => {
    const wanted = await c.req.json<Record<string, string>>();
    const message = mailboxOf(world, c.var.member).messages.find(({ msgId }) => msgId === wanted.msgId);
    const file = message?.files.find(
      ({ fileName }, index) => fileName === wanted.fileName && docIdOf(message, index) === wanted.docId,
    );
    return file ? new Response(file.content(), { headers: { 'Content-Type': file.type } }) : notFound();
  });
};
