import { isAxiosError } from 'axios';

import { trackPreferenceUpdatedEvent } from '@core/analytics/analytics';
import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { getAPIResponseData } from '@core/api/httpClient';
import { recordsOf } from '@core/api/normalize';
import { getError, type ApiStoreError } from '@core/api/requestStore';
import type { SaveResult } from '@core/api/saveResult';
import { createSignInGuard } from '@core/session/generations';
import { createMemberStore } from '@core/session/memberStore';

import {
  canSendInHeader,
  CHARS_NOT_ALLOWED,
  INVALID_CREDENTIALS,
  passwordValidationErrors,
} from './passwordRules';

interface Passwords {
  currentPassword: string;
  newPassword: string;
}

interface Outcome {
  error: ApiStoreError | null;
  /** Only the codes that the screen can explain. */
  validationErrors: { code: string }[];
}

interface ChangePasswordState extends Outcome {
  username: string;
  loading: boolean;
  setUsername: (username: string) => void;
  resetErrors: () => void;
  callApi: (tokenUrl: string | null, changeUrl: string | null, passwords: Passwords) => Promise<SaveResult>;
}

const noErrors: Outcome = { error: null, validationErrors: [] };

const errorsIn = (body: unknown) => recordsOf((body as { errors?: { code: string }[] } | undefined)?.errors);

const isWrongPassword = (body: unknown) => errorsIn(body).some(({ code }) => code === INVALID_CREDENTIALS);

/** Keeps nothing else of the failure: the client's error holds the request, and with it the passwords. */
function failedWith(failure: unknown, hasCodes: boolean): Outcome {
  const { code, message, data } = getError(failure);
  const validationErrors = (hasCodes ? errorsIn(data) : [])
    .map((entry) => ({ code: entry.code }))
    .filter((entry) => entry.code === INVALID_CREDENTIALS || passwordValidationErrors.has(entry.code));
  return { error: { code, message }, validationErrors };
}

async function changePassword(
  links: { tokenUrl: string; changeUrl: string },
  username: string,
  passwords: Passwords,
  stillSignedIn: () => boolean,
): Promise<Outcome> {
  let selfServiceToken: string | undefined;
  try {
    const response = await getAPIResponseData<{ selfServiceToken?: string } | null>({
      url: links.tokenUrl,
      method: 'POST',
      headers: { callRefreshToken: 'false' },
      data: { username, password: passwords.currentPassword },
      password: { isWrong: isWrongPassword },
    });
    selfServiceToken = response?.selfServiceToken;
    if (!selfServiceToken || !stillSignedIn()) throw new Error('There is no self-service token.');
    await getAPIResponseData({
      url: links.changeUrl,
      method: 'PUT',
      headers: { selfServiceToken, ...passwords },
      password: { isWrong: isWrongPassword },
    });
    return noErrors;
  } catch (failure) {
    // The token request lists codes with any status, the change request only with a 422.
    return failedWith(
      failure,
      !selfServiceToken || (isAxiosError(failure) && failure.response?.status === 422),
    );
  }
}

export const useChangePasswordStore = createMemberStore<ChangePasswordState>((set, get) => ({
  ...noErrors,
  username: '',
  loading: false,
  setUsername: (username) => set({ username }),
  resetErrors: () => set(noErrors),
  callApi: async (tokenUrl, changeUrl, passwords) => {
    if (![passwords.currentPassword, passwords.newPassword].every(canSendInHeader)) {
      const error = { message: 'The password has characters that cannot be sent.' };
      set({ error, validationErrors: [{ code: CHARS_NOT_ALLOWED }] });
      return { status: 'failed', error };
    }

    const stillSignedIn = createSignInGuard();
    set({ ...noErrors, loading: true });
    const links = { tokenUrl: tokenUrl ?? '', changeUrl: changeUrl ?? '' };
    const outcome = await changePassword(links, get().username, passwords, stillSignedIn);
    if (!stillSignedIn()) return { status: 'stale' };
    set({ ...outcome, loading: false });
    trackPreferenceUpdatedEvent(ANALYTICS_PREFERENCE_CATEGORIES.PASSWORD);
    return outcome.error ? { status: 'failed', error: outcome.error } : { status: 'saved' };
  },
}));
