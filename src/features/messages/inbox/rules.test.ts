import { attachmentProblem, extensionOf, mimeTypeOf, uploadTimeout } from './attachments';
import { canSend, hasChanges, toFormData } from './draft';
import {
  cannotMarkMessageAsRead,
  getMessageUi,
  replySubject,
  selectCanCompose,
  selectMessageCenterCoverages,
  selectThread,
} from './selectors';
import type { MessageCenterMessage } from './types';

const message = (fields: Partial<MessageCenterMessage>) =>
  getMessageUi({ msgId: '1', responseType: 'OUT', ...fields });

it.each<[Partial<MessageCenterMessage>, object]>([
  [{}, { originalMsgId: '1', isUnread: true, body: '', eventType: '', hasAttachment: false }],
  [
    { viewFlag: 'Y', originalMsgId: '0' },
    { isUnread: false, originalMsgId: '0' },
  ],
  [{ responseType: 'IN', viewFlag: 'N' }, { isUnread: false }],
  [{ eventType: 'ClaimLetter' }, { eventType: 'CLAIMLETTER' }],
  [{ msgBody: Buffer.from('<p>¿Señal? ✓</p>').toString('base64') }, { body: '<p>¿Señal? ✓</p>' }],
  [{ msgBody: 'not Base64!' }, { body: null }],
])('converts the record %j', (record, expected) => {
  expect(message(record)).toMatchObject(expected);
});

it.each([
  [{ eventType: 'ClaimLetter' }, false],
  [{ eventType: 'campaign' }, true],
  [{ eventType: 'NEWS_UPDATE' }, true],
  [{ eventType: 'SYSTEM' }, true],
  [{ eventType: 'CLINICAL', responseType: 'IN' }, true],
])('has no read action for %j: %s', (record, expected) => {
  expect(cannotMarkMessageAsRead(message(record))).toBe(expected);
});

const categories = { href: '/categories' };

it.each([
  [{}, true],
  [{ _links: {} }, false],
  [{ _links: { categories, NonSecureMessageURL: {} } }, false],
  [{ isDentalOnlyMember: true }, false],
  [{ isLaborAccountMember: true }, false],
  [{ isSuppressedByAccountNumber: true }, false],
])('allows composing with %j: %s', (fields, expected) => {
  expect(selectCanCompose({ messages: [], _links: { categories }, ...fields })).toBe(expected);
});

it('sorts a thread by time, whatever the offsets', () => {
  const { items } = selectThread(
    [
      message({ msgId: '1', createdAt: '2026-01-01T12:00:00Z' }),
      message({ msgId: '2', originalMsgId: '1', createdAt: '2026-01-01T08:00:00-06:00' }),
      message({ msgId: '3' }),
    ],
    '1',
  );
  expect(items.map(({ msgId }) => msgId)).toEqual(['2', '1']);
});

it('only looks at the first policy for the plan of a new message', () => {
  const dental = { planName: 'Smile', planInfo: { idNumber: '7', groupNumber: '8' } };
  const policies = [
    { policyId: 'a', dental },
    { policyId: 'b', medical: { planName: 'PPO' } },
  ];
  expect(selectMessageCenterCoverages(policies)).toEqual({
    planName: 'Smile',
    subscriberNumber: '7',
    groupNumber: '8',
  });
  expect(selectMessageCenterCoverages()).toEqual({ planName: '', subscriberNumber: '', groupNumber: '' });
});

it('adds the reply prefix once', () => {
  expect(['Bill', 'Re: Bill', 'RE: Bill'].map(replySubject)).toEqual([
    'Re: Bill',
    'Re: Bill',
    'Re: RE: Bill',
  ]);
});

it('takes the extension after the last dot', () => {
  expect(['a.b.pdf', 'README'].map(extensionOf)).toEqual(['pdf', 'README']);
  expect(['Mi año.PDF', 'a.b.jpg', 'README'].map(mimeTypeOf)).toEqual([
    'application/pdf',
    'image/jpeg',
    undefined,
  ]);
});

const limit = 104_857_600;
const pdf = (name: string, size?: number) => ({
  name,
  uri: `file:///${name}`,
  type: 'application/pdf',
  size,
});
const fullSize = (count: number) => Array.from({ length: count }, (_, index) => pdf(`${index}`, limit));

it.each([
  ['a fifth file at the size limit', pdf('a', limit), fullSize(4), undefined],
  ['a file without a size', pdf('a'), [], undefined],
  ['one byte more', pdf('a', limit + 1), [], 'tooLarge'],
  ['a HEIC file', { ...pdf('a', limit + 1), type: 'image/heic' }, [], 'invalidType'],
  ['a file without a type', { ...pdf('a'), type: undefined }, [], 'invalidType'],
  ['a name that is taken', pdf('0'), fullSize(5), 'duplicate'],
  ['a sixth file', pdf('a'), fullSize(5), 'tooMany'],
])('checks %s', (_, file, attached, problem) => {
  expect(attachmentProblem(file, attached)).toBe(problem);
});

it('gives an upload a minute, and another second for each 100 kB', () => {
  expect(uploadTimeout([pdf('a', 4_000_000), pdf('b', 1_000_000)])).toBe(110_000);
});

const empty = { msgId: '', msgSubject: '', msgSubjectLine: '', msgBody: '' };

it.each([
  [{}, false, false],
  [{ msgSubjectLine: 'Bill' }, true, false],
  [{ msgSubject: 'Claims', msgSubjectLine: 'Bill', msgBody: ' ' }, true, true],
  [{ msgId: '1', msgSubjectLine: 'Re: Bill' }, false, false],
  [{ msgId: '1', msgBody: 'Thanks' }, true, true],
])('judges the draft %j: changed %s, complete %s', (fields, isChanged, isComplete) => {
  const draft = { ...empty, ...fields };
  expect([hasChanges(draft), canSend(draft)]).toEqual([isChanged, isComplete]);
});

it('uploads the JSON part first, and files by their URI', () => {
  const append = jest.spyOn(FormData.prototype, 'append');
  toFormData({ ...empty, msgBody: 'Hi' }, [pdf('a', 1)]);
  expect(append.mock.calls).toEqual([
    [
      'uibMessage',
      '{"msgId":"","msgSubject":"","msgSubjectLine":"","msgBody":"Hi","msPolicyId":"","caseNbr":""}',
    ],
    ['files', { uri: 'file:///a', name: 'a', type: 'application/pdf' }],
  ]);
  append.mockRestore();
});
