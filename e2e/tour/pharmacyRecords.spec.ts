import { tour, type Tour } from './tour';

const controlsOf = ({ page, t }: Tour) => ({
  press: (key: string, role: 'button' | 'link' | 'tab' = 'button') =>
    page.getByRole(role, { name: t(key), exact: true }).click(),
  pressCard: (name: RegExp) => page.getByRole('button', { name }).first().click(),
});

async function openCabinet(walk: Tour) {
  await walk.page.getByTestId('bottom-tab-pharmacy').click();
  await controlsOf(walk).press('screens.pharmacy.seeAll', 'link');
}

tour('medicine cabinet', /Elena/, async (walk) => {
  const { page, look } = walk;
  const { press } = controlsOf(walk);
  await openCabinet(walk);
  await look('PharmacyRx');
  await press('components.prescriptionFilters.screenHeader');
  await look('PrescriptionFilters');
  await press('components.filterPrescriber.editFilterLabel');
  await look('FilterRxByPrescriber');
  await page.getByTestId('cancel-button').click();
  await press('components.filterMember.editFilterLabel');
  await page.getByRole('checkbox', { name: /Theo/ }).click();
  await look('FilterRxByMember');
  await page.getByTestId('apply-button').click();
  await page.getByTestId('filter-apply-btn').click();
  await press('screens.pharmacyRx.segmentLabel.past', 'tab');
  await look('PharmacyRx', 'no-results');
});

tour('prescription', /Elena/, async (walk) => {
  const { page, look } = walk;
  const { press, pressCard } = controlsOf(walk);
  await openCabinet(walk);
  await pressCard(/Corvastat/);
  await page.getByTestId('prescription-savings-card').waitFor();
  await look('PharmacyRxDetails');
  await press('screens.pharmacyRxDetails.viewNotes');
  await look('PharmacyRxDetails', 'notes');
  await press('components.notesBottomSheet.closeNotes');
  await press('screens.pharmacyRxDetails.savings.button');
  await look('SavingsOpportunities');
  await press('controls.back');
  await press('screens.pharmacyRxDetails.fillInfo.clinicalApprovalDetails');
  await page.mouse.wheel(0, 400);
  await look('PharmacyRxDetails', 'approval');
  await press('screens.pharmacyRxDetails.fillInfo.clinicalApprovalHowToRenew', 'link');
  await look('ClinicalReviewInfoModal');
  await press('screens.claimTerms.done');
  await press('screens.pharmacyRxDetails.drugInfo.title', 'tab');
  await press('screens.drugDetails.monographDetails.commonUses');
  await look('PharmacyRxDetails', 'drug-info');
  await press('screens.pharmacyRxDetails.fillInfo.title', 'tab');
  await press('screens.pharmacyRxDetails.fillInfo.pastClaims', 'link');
  await page.getByTestId('claim-card-heading').first().waitFor();
  await look('PharmacyPastClaims');
  await page.getByTestId('claim-card-heading').first().click();
  await look('PharmacyPastClaimDetails');
});

tour('pharmacy claim with a long dosage form', /Victor/, async (walk) => {
  const { page, t, look } = walk;
  await openCabinet(walk);
  await controlsOf(walk).pressCard(new RegExp(t('screens.pharmacyRx.prescriptionNotAvailable')));
  await controlsOf(walk).press('screens.pharmacyRxDetails.fillInfo.pastClaims', 'link');
  await page.getByTestId('claim-card-heading').first().click();
  await look('PharmacyPastClaimDetails', 'long-form');
});

tour('reminders', /Elena/, async (walk) => {
  const { page, t, look } = walk;
  await page.getByTestId('bottom-tab-pharmacy').click();
  await page.getByTestId('pharmacy-reminders-card').click();
  await page.getByRole('button', { name: /Sumatriptan/ }).focus();
  await page.keyboard.press('Tab');
  await look('PharmacyReminders');
  await page.keyboard.press('Enter');
  await look('PharmacyReminders', 'snooze');
  await controlsOf(walk).press('screens.pharmacyReminders.snoozeAlert.remindIn3');
  await page.getByText(t('screens.pharmacyReminders.snoozeSuccess', { count: 3 })).waitFor();
  await look('PharmacyReminders', 'snoozed');
});

tour('clinical reviews', /Elena/, async (walk) => {
  const { page, look } = walk;
  const { press, pressCard } = controlsOf(walk);
  await page.getByTestId('bottom-tab-claims').click();
  await page.getByTestId('clinical-reviews').click();
  await page.getByTestId('clinical-review-card').first().waitFor();
  await look('ClinicalReviews');
  await pressCard(/Migravel/);
  await look('ClinicalReviewDetails', 'in-review');
  await press('controls.back');
  await pressCard(/Immunara/);
  await look('ClinicalReviewDetails');
  const saving = page.waitForEvent('download');
  await page.getByTestId('pdf-document-link').click();
  await saving;
  await look('ClinicalReviewDocument');
});
