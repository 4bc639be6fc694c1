import { initialPassword } from '../../sandbox/settings/passwords.ts';

import { tour, type Tour } from './tour';

const controls = ({ page, t }: Tour) => ({
  openMenu: () => page.getByTestId('home-account-btn').click(),
  press: (key: string) => page.getByRole('button', { name: t(key), exact: true }).click(),
  back: () => page.getByRole('button', { name: t('controls.back'), exact: true }).click(),
});

tour('contact information', /Elena/, async (walk) => {
  const { page, t, look } = walk;
  const { openMenu, press, back } = controls(walk);
  await openMenu();
  await look('AccountSettings');
  await press('screens.account.contactInformation');
  await page.getByTestId('contact-email').waitFor();
  await look('ContactInformationSettings');
  await page.getByTestId('contact-primary-phone').click();
  await look('ContactInformationEditPrimaryPhone');
  await back();
  await page.getByTestId('contact-mobile-phone').click();
  await look('ContactInformationEditMobilePhone');
  await back();
  await page.getByTestId('contact-email').click();
  await page.getByLabel(t('screens.contactInformationEditEmail.label')).fill('elena@work.example');
  await page.getByTestId('step-up-password-input').fill(initialPassword);
  await look('ContactInformationEditEmail');
  await page.getByTestId('save-button').click();
  await press('components.confirmationDialog.okText');
  await look('ContactInformationVerifyEmail');
});

tour('password', /Elena/, async (walk) => {
  const { page, t, look } = walk;
  const { openMenu, press } = controls(walk);
  await openMenu();
  await press('screens.account.changePassword');
  await page.getByTestId('current-password-input').fill(initialPassword);
  await page.getByTestId('new-password-input').fill('Newport');
  await look('ChangePasswordSettings');
  await page.getByRole('link', { name: t('screens.account.passwordSettings.requirements') }).click();
  await page.getByTestId('dismiss-modal-button').waitFor();
  await look('ChangePasswordSettings', 'requirements');
});

tour('preferences', /Walter/, async (walk) => {
  const { page, look } = walk;
  const { openMenu, press, back } = controls(walk);
  await openMenu();
  await press('screens.account.planNotifications');
  await page.getByRole('switch').waitFor();
  await look('PlanNotifications');
  await back();
  await press('screens.account.languagePreferences');
  await look('LanguagePreferences');
  await back();
  await press('screens.account.marketingSalesOptIn');
  await look('MarketingOptIn');
  await back();
  await press('screens.account.medicareSupplementInsurancePlan');
  await look('MedicareSupplement');
  await back();
  await press('screens.account.contactUs');
  await look('ContactUs');
});

tour('demographic data', /Elena/, async (walk) => {
  const { page, look } = walk;
  const { openMenu, press } = controls(walk);
  await openMenu();
  await press('screens.account.demographicData');
  await page.getByTestId('list-option').first().click();
  await look('DemographicRaceOptions');
  await page.getByTestId('cancel-button').click();
  await page.getByTestId('list-option').last().click();
  await page.getByRole('radio').first().click();
  await look('DemographicEthnicityOptions');
  await page.getByTestId('save-button').click();
  await press('components.confirmationDialog.okText');
  await look('DemographicData');
});

tour('paperless offer', /Hannah/, ({ look }) => look('PaperlessEnrollmentPopUp'));
