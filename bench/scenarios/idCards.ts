import { afterResponse, scenario, signIn, type Run } from '../browserRun.ts';

const metrics = { idCard: { name: 'ID card is shown after its response', unit: 'ms', limit: 400 } };

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Elena/);
  const idCard = await afterResponse(
    page,
    '/id-card-info',
    '[data-testid="id-card-image-medical-front"] img',
    () => page.getByRole('button', { name: 'View ID Card' }).first().click(),
  );
  return { idCard };
}

export default scenario({ metrics, run });
