import { createSandbox } from '../app.ts';
import { send } from '../testing.ts';

const context = { kind: 'user', key: '400218637' };
const encoded = Buffer.from(JSON.stringify(context)).toString('base64url');

it('serves flags, records the evaluation context and streams changes', async () => {
  const sandbox = createSandbox();
  const flags = await (await send(sandbox, `/flags/sdk/evalx/key/contexts/${encoded}`)).json();
  expect(flags['show-pcp-view']).toMatchObject({ value: true, version: 1 });
  expect(sandbox.control.recorded('flagContexts')).toEqual([context]);

  const stream = (await send(sandbox, `/flags/eval/key/${encoded}`)).body?.getReader();
  const nextValue = async () => {
    const { value } = (await stream?.read()) ?? {};
    return JSON.parse(
      Buffer.from(value ?? [])
        .toString()
        .split('data: ')[1],
    )['show-pcp-view'].value;
  };
  expect(await nextValue()).toBe(true);
  sandbox.control.setFlags({ 'show-pcp-view': false });
  expect(await nextValue()).toBe(false);
  sandbox.control.reset();
  expect(await nextValue()).toBe(true);
  await stream?.cancel();
});
