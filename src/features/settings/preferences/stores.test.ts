import { waitFor } from '@testing-library/react-native';

import { resetMemberData } from '@core/session/memberData';
import { startSandboxSession } from '@testing/sandboxSession';

import { rereadPreferences, usePreferencesGetStore, writePreferences } from './stores';

const url = '/api/plans/8210520011/preferred-contact-info';
const stored = () => usePreferencesGetStore.getState().data?.preferredContactInfo;

it('runs overlapping writes in turn and gives each its own result', async () => {
  const { control, holdResponses, requested, settled } = await startSandboxSession('hannah');
  control.behave({ path: url, response: 'error', times: 1 });
  const release = holdResponses('preferred-contact-info', 'POST');
  const writes = Promise.all([
    writePreferences({ url, data: { spokenLanguage: 'SPANISH' } }),
    writePreferences({ url, data: { writtenLanguage: 'SPANISH' } }),
    writePreferences({ data: { phoneNumber: '3125550100' } }),
  ]);
  await settled();
  expect(requested).toHaveLength(1);
  release();
  expect((await writes).map(({ status }) => status)).toEqual(['failed', 'saved', 'failed']);

  rereadPreferences(url);
  await waitFor(() =>
    expect(stored()).toMatchObject({ spokenLanguage: 'ENGLISH', writtenLanguage: 'SPANISH' }),
  );
});

it('neither reports nor sends writes once the plan has changed', async () => {
  const { holdResponses, linkTo, requested, settled } = await startSandboxSession('hannah');
  const release = holdResponses('preferred-contact-info', 'POST');
  const writes = [writePreferences({ url, data: {} }), writePreferences({ url, data: {} })];
  await settled();
  linkTo({});
  resetMemberData();
  release();
  expect(await Promise.all(writes)).toEqual([{ status: 'stale' }, { status: 'stale' }]);
  expect(requested).toHaveLength(1);
});

it('follows a read in flight with one more, however often it is asked', async () => {
  const { requested } = await startSandboxSession('hannah');
  [1, 2, 3].forEach(() => rereadPreferences(url));
  await waitFor(() => expect(stored()).toBeDefined());
  expect(requested).toHaveLength(2);
});

it('keeps what was saved although later reads and one in flight return the old values', async () => {
  const { editResponse, holdResponses, settled } = await startSandboxSession('hannah');
  editResponse('/preferred-contact-info', () => ({
    preferredContactInfo: { spokenLanguage: 'ENGLISH', writtenLanguage: 'ENGLISH' },
  }));
  const release = holdResponses('preferred-contact-info');
  rereadPreferences(url);
  await writePreferences({ url, data: { spokenLanguage: 'SPANISH' } });
  release();
  await settled();
  expect(stored()?.spokenLanguage).toBe('SPANISH');

  await writePreferences({ url, data: { writtenLanguage: 'SPANISH' } });
  rereadPreferences(url);
  await settled();
  expect(stored()).toMatchObject({ spokenLanguage: 'SPANISH', writtenLanguage: 'SPANISH' });
});

it.each([
  [['SPANISH', 'ENGLISH'], undefined, 'ENGLISH'],
  [['SPANISH', 'ENGLISH', 'SPANISH'], undefined, 'SPANISH'],
  [['SPANISH', 'ENGLISH'], 'error', 'SPANISH'],
] as const)(
  'after saving %j, of which the last responds with %s, shows %s, whichever of them a read returns',
  async (languages, response, expected) => {
    const { control, editResponse, settled } = await startSandboxSession('hannah');
    const responses: unknown[] = [];
    editResponse('/preferred-contact-info', (body) => {
      responses.push(body);
      return body;
    });
    const read = async () => {
      rereadPreferences(url);
      await settled();
    };
    await read();
    for (const [index, spokenLanguage] of languages.entries()) {
      if (index === languages.length - 1) control.behave({ path: url, method: 'POST', response });
      await writePreferences({ url, data: { spokenLanguage } });
      await read();
    }
    for (const body of responses) {
      editResponse('/preferred-contact-info', () => body);
      await read();
      expect(stored()?.spokenLanguage).toBe(expected);
    }
  },
);
