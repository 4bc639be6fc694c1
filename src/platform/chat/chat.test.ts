import { useConversationPage } from './conversationPage';
import { createSandboxChat } from './sandboxChat';
import type { ChatModuleSpec } from './types';

const configuration = { orgId: '', buttonId: '', deploymentId: '', liveAgentPod: '' };

afterEach(() => jest.useRealTimers());

it("can't start a chat outside the local environment without the native module", async () => {
  jest.replaceProperty(jest.requireMock('@platform/configuration').configuration, 'API_ENVIRONMENT', 'PROD');
  const { ChatModule } = jest.requireActual<{ ChatModule: ChatModuleSpec }>('.');
  await expect(ChatModule.startChat(configuration, [], [], '')).rejects.toThrow('no chat module');
});

it('survives a lost connection, but reports a session error when the sandbox stays unreachable', async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest
    .fn()
    .mockResolvedValueOnce(Response.json({ id: '1' }))
    .mockRejectedValue(new TypeError());
  const { module, emitter } = createSandboxChat('http://sandbox.test');
  const onError = jest.fn();
  emitter.addListener('onSessionError', onError);
  await module.startChat(configuration, [], [], '');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(useConversationPage.getState().url).toBeDefined();

  await jest.advanceTimersByTimeAsync(40_000);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(useConversationPage.getState().url).toBeUndefined();
  expect(jest.getTimerCount()).toBe(0);
});
