import { errorResponse } from '../errors.ts';
import { fullName } from '../format.ts';
import { homeDocument } from '../homeDocument.ts';
import { pdfResponse } from '../pdf.ts';
import { languageOf, originOf } from '../request.ts';

import type { PlanArea, PlanContext } from './area.ts';

const slowDelayMs = 5000;

export const handleHome = async (c: PlanContext) => {
  const { member, plan } = c.var;
  if (plan.trouble === 'failing') return errorResponse(500, 'The home document of this plan cannot be read.');
  if (plan.trouble === 'slow') await new Promise((resolve) => setTimeout(resolve, slowDelayMs));
  return c.json(homeDocument(originOf(c), member, plan, languageOf(c)));
};

/** Each plan's home document and a sample PDF download. */
export const home: PlanArea = (routes) => {
  routes.get('/home', handleHome);

  routes.get('/documents/plan-summary', (c) => {
    const { member, plan } = c.var;
    const { planType, accountName, policyStatus } = plan.record;
    return pdfResponse('Plan summary', [fullName(member), `${accountName}: ${planType}, ${policyStatus}`]);
  });
};
