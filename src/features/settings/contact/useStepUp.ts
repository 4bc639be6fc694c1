import { useState } from 'react';

import { trackPreferenceUpdatedEvent } from '@core/analytics/analytics';
import { isRecord, textOf } from '@core/api/normalize';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { postThrough, type SaveResult } from '@core/api/saveResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { canSendInHeader } from '../password/passwordRules';
import { showSavedPreferences } from '../preferences/stores';

import { useContactInformationPostStore, useContactInformationStore } from './stores';

type ContactUpdate = { email: string } | { textPhoneNumber: string; textVerificationStatus: string };

const isWrongPassword = (body: unknown) =>
  isRecord(body) && 'error_code' in body && textOf(body.error_code)?.toLowerCase() === 'invalid_credentials';

/** The password that the server asks for before it changes the mobile number or the email address. */
export function useStepUp() {
  const url = useUserResourceLink(RESOURCE_NAME.CONTACT_INFORMATION_UPDATE) ?? undefined;
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useState<'wrong' | 'unsendable'>();

  /** Resolves to undefined if the password is the problem. */
  const send = async (data: ContactUpdate): Promise<SaveResult | undefined> => {
    if (!canSendInHeader(password)) return void setProblem('unsendable');
    trackPreferenceUpdatedEvent('email' in data ? 'email' : 'phone');
    const headers = { 'STEPUP-CREDENTIALS': password, callRefreshToken: 'false' };
    const request = { url, data, headers, password: { isWrong: isWrongPassword } };
    const result = await postThrough(useContactInformationPostStore.getState(), request);
    if (result.status === 'failed' && isWrongPassword(result.error.data)) return void setProblem('wrong');
    if (result.status === 'saved')
      showSavedPreferences('email' in data ? data : { textPhoneNumber: { number: data.textPhoneNumber } });
    // Perhaps only the response was lost.
    if (result.status === 'failed') useContactInformationStore.getState().setRefreshData(true);
    return result;
  };

  const changePassword = (text: string) => {
    setPassword(text);
    setProblem(undefined);
  };

  return { password, changePassword, problem, isReady: password.length > 7 && !problem, send };
}
