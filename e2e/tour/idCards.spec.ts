import { tour, type Tour } from './tour';

async function openCards({ page, t }: Tour) {
  await page
    .getByRole('button', { name: t('screens.home.viewIdCard') })
    .first()
    .click();
  await page.getByTestId('info-cell-list').waitFor();
}

tour('ID cards', /Elena/, async (context) => {
  const { page, t, look } = context;
  await openCards(context);
  await look('IdCards');
  await page.getByRole('button', { name: t('controls.about', { name: 'RxBIN' }) }).click();
  await look('IdCardTerms');
  await page.getByTestId('done-button').click();
  await page.getByTestId('id-card-image-medical-front').click();
  await look('IdCards', 'back');
  await page.getByTestId('request-id-card-btn').click();
  await page.getByTestId('order-id-info').waitFor();
  await look('OrderIdCards');
  await page.getByTestId('order-id-card-btn').click();
  await page.getByRole('button', { name: t('components.alert.ok'), exact: true }).click();
  await page.getByTestId('request-id-card-btn').click();
  await page.getByText(t('screens.orderIdCards.ineligibleToPlaceOrder')).waitFor();
  await look('OrderIdCards', 'ordered');
});

tour('temporary ID card', /Victor/, async (context) => {
  const { page, look } = context;
  await openCards(context);
  await page.getByTestId('tab-button').last().click();
  await look('IdCards', 'temporary');
  await page.getByTestId('temp-id-card-front').click();
  await look('IdCards', 'temporary-back');
});
