import type { MemberPreferences, PreferencesUpdate } from '../../src/features/settings/preferences/types';
import { errorResponse } from '../errors.ts';
import { record } from '../recorder.ts';
import { accountOf } from '../settings/accounts.ts';
import { brokenRules } from '../settings/passwords.ts';
import { invalidFields, isPhoneNumber, updated } from '../settings/preferences.ts';

import type { PlanArea, PlanContext } from './area.ts';

const errorCodes = (status: number, codes: string[]) =>
  Response.json({ errors: codes.map((code) => ({ code })) }, { status });

/** Preferences, contact information and the password. Verification emails are recorded as "emails". */
export const settings: PlanArea = (routes, world) => {
  const account = (c: PlanContext) => accountOf(world, c.var.member);
  const isPassword = (c: PlanContext, password?: string) => password === account(c).passwords[0];
  const sendVerification = (to?: string) => record(world, 'emails', [{ to, subject: 'Verify your email' }]);

  routes.get('/preferred-contact-info', (c) => {
    const { showPaperlessDialog = false, ...info } = account(c).info;
    const isInquiry = c.req.query('inquirePaperless') === 'true';
    return c.json<MemberPreferences>({
      preferredContactInfo: isInquiry ? { ...info, showPaperlessDialog } : info,
    });
  });

  routes.post('/preferred-contact-info', async (c) => {
    const update = await c.req.json<PreferencesUpdate>();
    const invalid = invalidFields(update);
    if (invalid.length > 0) return errorResponse(400, `Invalid fields: ${invalid.join(', ')}.`);
    account(c).info = updated(account(c).info, update);
    return c.json({ status: 'SUCCESS' });
  });

  routes.post('/personal-contact-info-update', async (c) => {
    if (!isPassword(c, c.req.header('STEPUP-CREDENTIALS'))) {
      return c.json({ error_code: 'invalid_credentials' }, 401);
    }
    const { email, textPhoneNumber, textVerificationStatus } = await c.req.json<Record<string, unknown>>();
    if (typeof email === 'string' && /^\S+@\S+\.\S+$/.test(email)) {
      account(c).info.email = email;
      account(c).isEmailVerified = false;
      sendVerification(email);
    } else if (isPhoneNumber(textPhoneNumber) && textVerificationStatus === 'UNCONFIRMED_CELL') {
      account(c).info.textPhoneNumber = { number: textPhoneNumber };
    } else {
      return errorResponse(400, 'A valid email address or mobile number is required.');
    }
    return c.body(null, 204);
  });

  routes.post('/resend-email', (c) => {
    if (c.req.header('username') !== c.var.member.id) return errorResponse(403, 'Wrong username.');
    if (account(c).isEmailVerified) return errorResponse(400, 'The email address is already verified.');
    sendVerification(account(c).info.email);
    return c.body(null, 204);
  });

  routes.post('/self-service-token', async (c) => {
    const { username, password } = await c.req.json<{ username?: string; password?: string }>();
    if (username !== c.var.member.id || !isPassword(c, password))
      return errorCodes(401, ['INVALID_CREDENTIALS']);
    const selfServiceToken = crypto.randomUUID();
    account(c).selfServiceToken = selfServiceToken;
    return c.json({ selfServiceToken });
  });

  routes.put('/change-password', (c) => {
    const { passwords, selfServiceToken } = account(c);
    if (!selfServiceToken || c.req.header('selfServiceToken') !== selfServiceToken) {
      return errorResponse(403, 'The self-service token is missing or has been used.');
    }
    if (!isPassword(c, c.req.header('currentPassword'))) return errorCodes(422, ['INVALID_CREDENTIALS']);
    const newPassword = c.req.header('newPassword') ?? '';
    const codes = brokenRules(newPassword, c.var.member, passwords);
    if (codes.length > 0) return errorCodes(422, codes);
    passwords.unshift(newPassword);
    account(c).selfServiceToken = undefined;
    return c.body(null, 204);
  });
};
