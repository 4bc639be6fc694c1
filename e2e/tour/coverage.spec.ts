import { tour, type Tour } from './tour';

const press = ({ page, t }: Tour, key: string) =>
  page
    .getByRole('button', { name: t(key) })
    .last()
    .click();

tour('medical coverage', /Elena/, async (walk) => {
  const { page, look } = walk;
  await page.getByTestId('bottom-tab-coverage').click();
  await page.getByTestId('CoverageCard').first().waitFor();
  await look('Coverage');
  await page.getByTestId('CoverageCard').first().click();
  await page.getByTestId('spend-summary-card').first().waitFor();
  await look('CoverageDetail', 'medical');
  await press(walk, 'screens.coverageTerms.title_medical');
  await look('CoverageTerms');
  await press(walk, 'screens.coverageTerms.done');

  await page.getByTestId('member-picker').getByText('ELENA WHITAKER').click();
  await page.getByText('IRIS WHITAKER').last().click();
  await page.getByRole('button', { name: 'Access' }).scrollIntoViewIfNeeded();
  await look('CoverageDetail', 'programs');
  await press(walk, 'screens.keswin.heading');
  await look('KeswinProgram');
  await page.getByTestId('keswin-done').click();
  await press(walk, 'screens.accessHope.heading');
  await look('AccessHopeProgram');
});

tour('other coverage', /Elena/, async (walk) => {
  const { page, look } = walk;
  await page.getByTestId('bottom-tab-coverage').click();
  for (const [index, type] of ['dental', 'prescriptionDrug', 'vision'].entries()) {
    await page
      .getByTestId('CoverageCard')
      .nth(index + 1)
      .click();
    await look('CoverageDetail', type);
    await press(walk, 'controls.back');
  }
});

tour('transportation', /Dolores/, async (walk) => {
  const { page, look, t } = walk;
  await page.getByTestId('home-plan-line').click();
  await page.getByRole('radio', { name: /Pellum Kids/ }).click();
  await page.getByTestId('home-plan-line').getByText('Pellum Kids').waitFor();
  await page.getByTestId('bottom-tab-coverage').click();
  await look('CoverageDetail', 'transportation');
  await press(walk, 'global.showMoreDetails');
  await page
    .getByText(t('screens.transportationCoverage.callModivCare'), { exact: true })
    .evaluate((node) => node.scrollIntoView({ block: 'center' }));
  await look('CoverageDetail', 'rides');
});
