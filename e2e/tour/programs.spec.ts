import { tour } from './tour';

tour('programs and payments', /Jordan/, async ({ page, t, look }) => {
  const programs = [
    ['footer-link-FNY', 'Fennory', 'fennory-cta'],
    ['footer-link-L2L', 'LearnToLive', 'learn-to-live-logo'],
    ['footer-link-EAP', 'EAP', 'eap-cta'],
  ];
  for (const [link, route, content] of programs) {
    await page.getByTestId(link).click();
    await page.getByTestId(content).waitFor();
    await look(route);
    await page.getByRole('button', { name: t('controls.back'), exact: true }).click();
  }

  await page.getByRole('button', { name: t('screens.home.makePayment') }).click();
  await page.getByTestId('payments-webview').contentFrame().getByRole('heading').waitFor();
  await look('Payments');
});
