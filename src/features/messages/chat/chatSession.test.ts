import { DeviceEventEmitter } from 'react-native';

import { holdRootNavigation } from '@core/navigation/rootNavigation';
import { closeChat, isChatInProgress } from '@core/session/chat';
import { resetMemberData } from '@core/session/memberData';
import { addBackHandler } from '@platform/backHandler';
import { ChatModule } from '@platform/chat';
import { startSession } from '@testing/pipelineFixture';
import { modal } from '@ui/navigation/Stack';

import { startChatSession } from './chatSession';
import { chatSessionStore, initialChatSessionState } from './chatSessionStore';

// The real bridge, over a stand-in for the native module.
jest.mock('@platform/chat/nativeChat', () => {
  const { TurboModuleRegistry } = jest.requireActual('react-native');
  const { createNativeChat } = jest.requireActual('@platform/chat/nativeChat');
  const module = { endChat: jest.fn(), addListener: jest.fn(), removeListeners: jest.fn() };
  return {
    createNativeChat() {
      jest.spyOn(TurboModuleRegistry, 'get').mockReturnValueOnce(module);
      return createNativeChat();
    },
  };
});

const handlers = { onSurvey: jest.fn(), onNoAgents: jest.fn(), onError: jest.fn() };
const startChat = (start: () => Promise<void> = async () => undefined) =>
  startChatSession({ ...handlers, start, surveyUrl: '/survey/{chatId}' });

const report = (...states: string[]) =>
  states.forEach((sessionState) => DeviceEventEmitter.emit('onSessionStateChange', { sessionState }));
const end = (endReason: string) => DeviceEventEmitter.emit('onSessionEnded', { endReason });

beforeEach(() => {
  closeChat();
  jest.clearAllMocks();
});

it.each([
  ['EndedByAgent', ['Connected', 'Ending'], 1, 0],
  ['EndedByClient', ['Connected', 'Ending'], 1, 0],
  ['EndedByClient', ['Connected'], 0, 0],
  ['NoAgentsAvailable', ['Connected', 'Ending'], 0, 1],
])('handles the end "%s" after %j once', async (reason, states, surveys, awayEntries) => {
  await expect(startChat(() => Promise.reject(new Error('Refused')))).rejects.toThrow('Refused');
  await startChat();
  expect(isChatInProgress()).toBe(true);
  DeviceEventEmitter.emit('onSessionInfoReceived', { sessionId: 'a/b $&' });
  report(...states);
  end(reason);
  end(reason);

  expect(handlers.onSurvey).toHaveBeenCalledTimes(surveys);
  expect(handlers.onNoAgents).toHaveBeenCalledTimes(awayEntries);
  expect(ChatModule.endChat).toHaveBeenCalledTimes(1);
  expect(isChatInProgress()).toBe(false);
  expect(chatSessionStore.getState().postChatSurveyUrl).toBe(surveys ? '/survey/a%2Fb%20%24%26' : undefined);
});

const openDialog = () => addBackHandler(jest.fn());
const openModalScreen = () =>
  holdRootNavigation({ getCurrentOptions: () => modal } as Parameters<typeof holdRootNavigation>[0]);

it.each([
  ['opens the survey once no dialog is open', openDialog, () => undefined, 1],
  ['opens the survey once no modal screen is open', openModalScreen, () => undefined, 1],
  ['drops the survey if the member signs out while a dialog is open', openDialog, closeChat, 0],
])('%s', async (_, open, meanwhile, surveys) => {
  jest.useFakeTimers();
  await startChat();
  const close = open();
  report('Connected', 'Ending');
  end('EndedByAgent');
  jest.advanceTimersByTime(60_000);
  expect(handlers.onSurvey).not.toHaveBeenCalled();
  meanwhile();
  close();
  jest.advanceTimersByTime(1000);
  expect(handlers.onSurvey).toHaveBeenCalledTimes(surveys);
  jest.useRealTimers();
});

it('clears the store after a session error', async () => {
  await startChat();
  DeviceEventEmitter.emit('onSessionError', { liveChatError: 'lost' });
  expect(handlers.onError).toHaveBeenCalledTimes(1);
  expect(chatSessionStore.getState()).toMatchObject(initialChatSessionState);
});

it("survives a plan switch, but ends without a survey with the member's session", async () => {
  startSession();
  await startChat();
  report('Connected', 'Ending');
  resetMemberData();
  expect(isChatInProgress()).toBe(true);
  closeChat();
  end('EndedByClient');
  expect(ChatModule.endChat).toHaveBeenCalledTimes(1);
  expect(handlers.onSurvey).not.toHaveBeenCalled();
  expect(chatSessionStore.getState()).toMatchObject(initialChatSessionState);
});

it.each([
  ['the member signs out', closeChat],
  ['it ends', () => end('NoAgentsAvailable')],
])('is not left running if %s while it starts', async (_, interrupt) => {
  const start = async () => {
    interrupt();
    jest.mocked(ChatModule.endChat).mockClear();
  };
  await expect(startChat(start)).resolves.toBe(false);
  expect(isChatInProgress()).toBe(false);
  expect(ChatModule.endChat).toHaveBeenCalledTimes(1);
});

it('starts another chat at once after a start was cancelled', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  const first = startChat(() => promise);
  closeChat();
  expect(ChatModule.endChat).toHaveBeenCalledTimes(1);
  await expect(startChat()).resolves.toBe(true);
  resolve();
  await expect(first).resolves.toBe(false);
  expect(ChatModule.endChat).toHaveBeenCalledTimes(1);
  expect(isChatInProgress()).toBe(true);
});
