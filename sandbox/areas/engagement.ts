import type { EngagementOpportunitiesResponse } from '../../src/features/plan/home/engagementApi';
import type { Localized } from '../members/types.ts';
import { languageOf } from '../request.ts';

import type { PlanArea } from './area.ts';

const opportunities: { title: Localized; body: Localized; isForParents?: boolean }[] = [
  {
    title: { en: 'Time for your annual checkup', es: 'Es hora de su chequeo anual' },
    body: {
      en: 'Preventive visits cost you nothing when you see a doctor in your network.',
      es: 'Las consultas preventivas no tienen costo si acude a un médico de su red.',
    },
  },
  {
    title: { en: 'Keep your family’s shots up to date', es: 'Mantenga al día las vacunas de su familia' },
    body: {
      en: 'Flu shots are covered at your doctor’s office and at most pharmacies.',
      es: 'La vacuna contra la gripe está cubierta en el consultorio y en la mayoría de las farmacias.',
    },
    isForParents: true,
  },
];

/** Nudges for the dashboard. A member who has never had a claim gets none. */
export const engagement: PlanArea = (routes) => {
  routes.get('/engagementOpportunities', (c) => {
    const language = languageOf(c);
    const hasChildren = c.var.member.family.some(({ relationship }) => relationship === 'child');
    return c.json<EngagementOpportunitiesResponse>({
      engagementOpportunities: opportunities
        .filter(({ isForParents }) => c.var.plan.claims && (hasChildren || !isForParents))
        .map(({ title, body }) => ({ title: title[language], eoBody: body[language] })),
    });
  });
};
