import type { Context } from 'hono';

import { errorResponse } from '../errors.ts';
import { homeDocument } from '../homeDocument.ts';
import { pdfResponse } from '../pdf.ts';

import type { PlanArea, PlanEnv } from './area.ts';

const slowly = 5000;

export const answerHome = async (c: Context<PlanEnv>) => {
  const { member, plan } = c.var;
  if (plan.trouble === 'failing') return errorResponse(500, 'The home document of this plan cannot be read.');
  if (plan.trouble === 'slow') await new Promise((resolve) => setTimeout(resolve, slowly));
  return c.json(homeDocument(new URL(c.req.url).origin, member, plan));
};

/** The home document of each plan, and a plain document to download. */
export const documents: PlanArea = (routes) => {
  routes.get('/home', answerHome);

  routes.get('/documents/plan-summary', (c) => {
    const { member, plan } = c.var;
    const { planType, accountName, policyStatus } = plan.record;
    return pdfResponse('Plan summary', [
      `${member.firstName} ${member.lastName}`,
      `${accountName}: ${planType}, ${policyStatus}`,
    ]);
  });
};
