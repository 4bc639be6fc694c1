import type { Context } from 'hono';

import { errorResponse } from '../errors.ts';
import { homeDocument } from '../homeDocument.ts';
import { pdfResponse } from '../pdf.ts';

import type { PlanArea, PlanEnv } from './area.ts';

const slowDelayMs = 5000;

export const handleHome = async (c: Context<PlanEnv>) => {
  const { member, plan } = c.var;
  if (plan.trouble === 'failing') return errorResponse(500, 'The home document of this plan cannot be read.');
  if (plan.trouble === 'slow') await new Promise((resolve) => setTimeout(resolve, slowDelayMs));
  return c.json(homeDocument(new URL(c.req.url).origin, member, plan));
};

/** Each plan's home document and a sample PDF download. */
export const documents: PlanArea = (routes) => {
  routes.get('/home', handleHome);

  routes.get('/documents/plan-summary', (c) => {
    const { member, plan } = c.var;
    const { planType, accountName, policyStatus } = plan.record;
    return pdfResponse('Plan summary', [
      `${member.firstName} ${member.lastName}`,
      `${accountName}: ${planType}, ${policyStatus}`,
    ]);
  });
};
