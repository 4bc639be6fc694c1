import { act, renderHook, waitFor } from '@testing-library/react-native';

import { loginSuccess, logOutSuccess } from '@core/store/userSlice';
import { sendEvent } from '@platform/analyticsClient';
import { startSandboxSession } from '@testing/sandboxSession';

import { isSent } from './selectors';
import { MESSAGE_MUTATIONS, type MessageListResponse, type MessageUi } from './types';
import { useMessageCenterMessages, useUpdateMessageApi } from './useMessages';

jest.mock('@platform/analyticsClient', () => ({ sendEvent: jest.fn() }));

const { DELETE, MARK_AS_READ, MARK_AS_UNREAD } = MESSAGE_MUTATIONS;
const updatePath = '*/customerServiceMessageUpdate';

async function renderMailbox(edit?: (list: MessageListResponse) => unknown) {
  const session = await startSandboxSession('elena');
  if (edit) session.editResponse('/customerServiceMessages', edit);
  const hook = await renderHook(
    (query: Parameters<typeof useMessageCenterMessages>) => ({
      ...useMessageCenterMessages(...query),
      update: useUpdateMessageApi(),
    }),
    { wrapper: session.wrapper, initialProps: [] },
  );
  await waitFor(() => expect(hook.result.current.didSucceed).toBe(true));
  return { ...session, ...hook };
}

const idsOf = (messages: MessageUi[]) => messages.map(({ msgId }) => msgId);

it('undoes only its own change when updates overlap', async () => {
  const { control, holdResponses, result, settled } = await renderMailbox();
  const [first, second, third, ...rest] = result.current.allMessages;
  const { update } = result.current;
  control.behave({ path: updatePath, response: 'error', times: 1 });
  const release = holdResponses('customerServiceMessageUpdate', 'POST');
  let failing!: ReturnType<typeof update>;
  await act(async () => {
    failing = update({ message: second, mutationType: DELETE });
  });
  await settled();

  holdResponses('customerServiceMessageUpdate', 'POST')();
  await act(async () => {
    await update({ message: first, mutationType: DELETE });
    await update({ message: third, mutationType: MARK_AS_UNREAD });
  });
  expect(idsOf(result.current.allMessages)).toEqual(idsOf([third, ...rest]));
  await act(async () => {
    release();
    expect((await failing)?.error).toBeDefined();
  });

  expect(idsOf(result.current.allMessages)).toEqual(idsOf([second, third, ...rest]));
  expect(result.current.allMessages[1].isUnread).toBe(true);
});

it.each([undefined, 'drop'] as const)(
  'updates a message in the order in which the member did, although the first takes longer and ends in "%s"',
  async (response) => {
    const { control, result } = await renderMailbox();
    const message = result.current.allMessages.find(({ isUnread }) => isUnread)!;
    control.behave({ path: updatePath, delay: 200, response, times: 1 });
    await act(async () => {
      const { update } = result.current;
      await Promise.all(
        [MARK_AS_READ, MARK_AS_UNREAD].map((mutationType) => update({ message, mutationType })),
      );
    });
    expect(control.recorded('messageUpdates').at(-1)).toMatchObject({ isViewed: 'N' });
    expect(result.current.allMessages).toContainEqual(message);
  },
);

it('keeps the order of a message’s updates around a deletion that fails', async () => {
  const { control, result } = await renderMailbox();
  const message = result.current.allMessages.find(({ isUnread }) => isUnread)!;
  control.behave({ path: updatePath, response: 'error', times: 1 });
  control.behave({ path: updatePath, method: 'POST', delay: 200, times: 1 });
  await act(async () => {
    const { update } = result.current;
    await Promise.all(
      [MARK_AS_READ, DELETE, MARK_AS_UNREAD].map((mutationType) => update({ message, mutationType })),
    );
  });
  expect(control.recorded('messageUpdates')).toMatchObject([{ isViewed: 'Y' }, { isViewed: 'N' }]);
});

it.each([
  ['the later update', [MARK_AS_READ, MARK_AS_UNREAD, MARK_AS_READ], 1, false],
  ['the latest successful update', [MARK_AS_UNREAD, MARK_AS_READ, MARK_AS_UNREAD], 2, true],
  ['the old read state', [MARK_AS_READ, MARK_AS_UNREAD], 2, true],
  ['the old read state', [MARK_AS_READ, DELETE], 2, true],
])('shows %s after %j, of which the first %i fail', async (_, mutationTypes, failures, isUnread) => {
  const { control, result } = await renderMailbox();
  const message = result.current.allMessages.find((each) => each.isUnread)!;
  const shown = () => result.current.allMessages.find(({ msgId }) => msgId === message.msgId)?.isUnread;
  control.behave({ path: updatePath, response: 'error', times: failures });
  await act(async () => {
    const { update } = result.current;
    await Promise.all(mutationTypes.map((mutationType) => update({ message, mutationType })));
  });
  expect(shown()).toBe(isUnread);
});

it('shows the later update while it waits for the earlier one, which fails', async () => {
  const { control, holdResponses, result, settled } = await renderMailbox();
  const message = result.current.allMessages.find(({ isUnread }) => isUnread)!;
  const shown = () => result.current.allMessages.find(({ msgId }) => msgId === message.msgId)?.isUnread;
  control.behave({ path: updatePath, response: 'error', times: 1 });
  const fail = holdResponses('customerServiceMessageUpdate', 'POST');
  await act(async () => void result.current.update({ message, mutationType: MARK_AS_READ }));
  await settled();
  const succeed = holdResponses('customerServiceMessageUpdate', 'POST');
  await act(async () => {
    for (const mutationType of [MARK_AS_UNREAD, MARK_AS_READ])
      void result.current.update({ message, mutationType });
  });
  await act(async () => fail());
  await settled();
  expect(shown()).toBe(false);
  await act(async () => succeed());
  await settled();
  expect(shown()).toBe(false);
});

it('deletes a message at once, although an earlier update of it has no response yet', async () => {
  const { holdResponses, result, settled } = await renderMailbox();
  const { allMessages, update } = result.current;
  const [message, ...rest] = allMessages;
  const release = holdResponses('customerServiceMessageUpdate', 'POST');
  await act(async () => void update({ message, mutationType: MARK_AS_READ }));
  await settled();
  holdResponses('customerServiceMessageUpdate', 'POST')();
  const isDeleted = jest.fn();
  await act(async () => void update({ message, mutationType: DELETE })?.then(isDeleted));
  await settled();
  expect(isDeleted).toHaveBeenCalledWith(expect.not.objectContaining({ error: expect.anything() }));
  await act(async () => release());
  await settled();
  expect(idsOf(result.current.allMessages)).toEqual(idsOf(rest));
});

it('sends no waiting update once the member has signed out', async () => {
  const { holdResponses, requested, result, settled, store } = await renderMailbox();
  const [message] = result.current.allMessages;
  const release = holdResponses('customerServiceMessageUpdate', 'POST');
  await act(async () => {
    for (const mutationType of [MARK_AS_READ, MARK_AS_UNREAD])
      void result.current.update({ message, mutationType });
  });
  await settled();
  await act(async () => {
    const { tokens } = store.getState().user;
    store.dispatch(logOutSuccess());
    store.dispatch(loginSuccess({ tokens, username: 'jordan' }));
    release();
  });
  await settled();
  expect(requested.filter((path) => path.endsWith('/customerServiceMessageUpdate'))).toHaveLength(1);
});

it.each(['error', 'drop', 'html'] as const)('shows the old read state again after "%s"', async (response) => {
  const { control, result } = await renderMailbox();
  const message = result.current.allCurrentMessages.find(({ isUnread }) => !isUnread)!;
  control.behave({ path: updatePath, response });
  await act(async () => void (await result.current.update({ message, mutationType: MARK_AS_UNREAD })));
  expect(result.current.allMessages).toContainEqual(message);
});

it('keeps what was saved for a minute although the next list may not include it', async () => {
  let old: unknown;
  const { result } = await renderMailbox((list) => (old ??= list));
  const before = result.current.allMessages;
  const [first, second, ...rest] = before;
  const reload = async () => {
    await act(async () => result.current.callApi?.());
    await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  };
  await act(async () => void (await result.current.update({ message: first, mutationType: DELETE })));
  await act(
    async () => void (await result.current.update({ message: second, mutationType: MARK_AS_UNREAD })),
  );
  await reload();
  expect(result.current.allMessages).toEqual([{ ...second, isUnread: true }, ...rest]);

  const time = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  await reload();
  time.mockRestore();
  expect(result.current.allMessages).toEqual(before);
});

it.each([
  [[MARK_AS_READ, MARK_AS_UNREAD, MARK_AS_READ]],
  [[MARK_AS_READ, MARK_AS_UNREAD]],
  [[MARK_AS_READ, DELETE]],
])('shows the last of %j, whichever of them the next list already includes', async (mutationTypes) => {
  const lists: MessageListResponse[] = [];
  const { editResponse, result } = await renderMailbox((list) => {
    lists.push(list);
    return list;
  });
  const reload = async () => {
    await act(async () => result.current.callApi?.());
    await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  };
  const message = result.current.allMessages.find(({ isUnread }) => isUnread)!;
  for (const mutationType of mutationTypes) {
    await act(async () => void (await result.current.update({ message, mutationType })));
    await reload();
  }
  const latest = result.current.allMessages;
  const shown = latest.find(({ msgId }) => msgId === message.msgId);
  expect(shown?.isUnread).toBe(
    { [MARK_AS_READ]: false, [MARK_AS_UNREAD]: true, [DELETE]: undefined }[mutationTypes.at(-1)!],
  );
  expect(lists).toHaveLength(mutationTypes.length + 1);
  for (const list of lists) {
    editResponse('/customerServiceMessages', () => list);
    await reload();
    expect(result.current.allMessages).toEqual(latest);
  }
});

it('changes no other message with an update, so that no other row renders', async () => {
  const { result } = await renderMailbox();
  const mark = async (message: MessageUi) => {
    await act(async () => void (await result.current.update({ message, mutationType: MARK_AS_UNREAD })));
  };
  const [first, second] = result.current.allMessages;
  await mark(first);
  const [updated] = result.current.allMessages;
  await mark(second);
  expect(result.current.allMessages[0]).toBe(updated);
});

describe('a reload that overlaps with updates', () => {
  const startReload = async ({ result, settled }: Awaited<ReturnType<typeof renderMailbox>>) => {
    await act(async () => result.current.callApi?.());
    await settled();
  };

  it('keeps the changes that were confirmed while it ran', async () => {
    const mailbox = await renderMailbox();
    const { holdResponses, result } = mailbox;
    const [first, second, third, ...rest] = result.current.allMessages;
    const release = holdResponses('customerServiceMessages', 'POST');
    await startReload(mailbox);
    await act(async () => {
      const { update } = result.current;
      await update({ message: first, mutationType: DELETE });
      await update({ message: third, mutationType: MARK_AS_UNREAD });
      await update({ message: second, mutationType: DELETE });
    });
    expect(result.current.isRefreshing).toBe(true);
    await act(async () => release());
    await waitFor(() => expect(result.current.isRefreshing).toBe(false));
    expect(idsOf(result.current.allMessages)).toEqual(idsOf([third, ...rest]));
    expect(result.current.allMessages[0].isUnread).toBe(true);
  });

  it.each([undefined, 'error'] as const)(
    'ends before a deletion whose response is "%s"',
    async (response) => {
      const mailbox = await renderMailbox();
      const { control, result } = mailbox;
      const [first, ...rest] = idsOf(result.current.allMessages);
      control.behave({ path: updatePath, delay: 500, response });
      let deletion: ReturnType<typeof result.current.update>;
      await act(async () => {
        deletion = result.current.update({ message: result.current.allMessages[0], mutationType: DELETE });
        result.current.callApi?.();
      });
      await waitFor(() => expect(result.current.isRefreshing).toBe(false));
      expect(idsOf(result.current.allMessages)).toEqual(rest);
      await act(async () => void (await deletion));
      expect(idsOf(result.current.allMessages)).toEqual(response ? [first, ...rest] : rest);
    },
  );

  it("shows the server's list after an update that failed while it ran", async () => {
    const mailbox = await renderMailbox();
    const { control, holdResponses, result } = mailbox;
    const before = result.current.allMessages;
    const release = holdResponses('customerServiceMessages', 'POST');
    await startReload(mailbox);
    control.behave({ path: updatePath, response: 'drop' });
    await act(async () => void (await result.current.update({ message: before[0], mutationType: DELETE })));
    await act(async () => release());
    await waitFor(() => expect(result.current.isRefreshing).toBe(false));
    expect(idsOf(result.current.allMessages)).toEqual(idsOf(before));
  });
});

it('lets the member write after a failed refresh', async () => {
  const { control, result } = await renderMailbox();
  control.behave({ path: '*/customerServiceMessages', response: 'drop' });
  await act(async () => result.current.callApi?.());
  await waitFor(() => expect(result.current.didFail).toBe(true));
  expect(result.current.canCompose).toBe(true);
});

it('searches headlines, subjects and bodies, and combines the filters', async () => {
  const { result, rerender } = await renderMailbox();
  const subjectsFor = async (...query: Parameters<typeof useMessageCenterMessages>) => {
    await rerender(query);
    return result.current.allCurrentMessages.map(({ subject }) => subject);
  };
  expect(await subjectsFor('OUT', 'ws/UP')).toEqual(['Virtual visits, now on weekends']);
  expect(await subjectsFor('OUT', 'MUÑOZ')).toEqual(['Your new ID card is on its way']);
  expect(await subjectsFor('IN', 'therapy v')).toEqual(['Physical therapy visits']);
  expect(await subjectsFor('OUT', '', true, true)).toEqual(['Re: Question about a lab bill']);
});

it('decodes no body until a search needs it, and then each only once', async () => {
  let decode!: jest.SpyInstance;
  // From the response on, because signing in decodes a token.
  const { result, rerender } = await renderMailbox((list) => {
    decode = jest.spyOn(globalThis, 'atob');
    return list;
  });
  expect(decode).not.toHaveBeenCalled();
  for (const text of ['z', 'zz', 'zzz']) await rerender(['OUT', text]);
  expect(decode).toHaveBeenCalledTimes(result.current.allMessages.filter((each) => !isSent(each)).length);
  decode.mockRestore();
});

it('reports a search once, when its text has settled', async () => {
  const { rerender } = await renderMailbox();
  jest.useFakeTimers();
  jest.mocked(sendEvent).mockClear();
  for (const text of ['f', 'fl', 'flu s']) await rerender(['OUT', text]);
  await act(async () => jest.advanceTimersByTime(1000));
  await rerender(['OUT', 'flu s', true]);
  await act(async () => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  expect(sendEvent).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(jest.mocked(sendEvent).mock.calls)).toMatch(/"eVar57":"flu s".*"eVar119":"?1\b/);
});

it('survives null entries, wrong types and repeated ids', async () => {
  const { result } = await renderMailbox(() => ({
    messages: [
      null,
      {},
      { msgId: 7, responseType: 'OUT', msgSubjectLine: {}, replyChain: 3, attachments: [null, {}] },
      { msgId: '7', responseType: 'OUT' },
    ],
    _links: { categories: null },
  }));
  expect(result.current).toMatchObject({
    canCompose: false,
    allCurrentMessages: [{ msgId: 7, originalMsgId: 7, subject: '', attachments: [], replyChain: [] }],
  });
});
