import { transportationTexts } from './transportation';

const { planTypes } = transportationTexts.transportationCoverage;
type PlanTexts = Partial<Record<string, { en: string; es: string }>>;

// An empty string hides its part of the section, so a forgotten text would go unnoticed.
it.each(Object.entries<PlanTexts>(planTypes))('tells members of %s how to get a ride', (_, texts) => {
  const missing = (names: string[]) => names.filter((name) => !texts[name]?.en || !texts[name]?.es);
  const needed = ['transportationBody', 'callModivSchedule', 'callModivePhoneNumber', 'rideAssistBody'];
  expect(missing([...needed, 'rideAssistPhone', 'bottomDisclaimer'])).toEqual([]);

  const parts: [string, string[]][] = [
    ['callNEMTTitle', ['callNEMTBody', 'callNEMTPhoneNumber']],
    ['extraHelpGettingRideTitle', ['extraHelpGettingRideBody']],
    ['memberAssistBody', ['memberAssistPhone']],
    ['moreInfoLinkUrl', ['moreInfoLinkBeginning', 'moreInfoLinkTitle', 'moreInfoLinkEnd']],
  ];
  for (const [heading, rest] of parts) if (texts[heading]?.en) expect(missing(rest)).toEqual([]);
  expect(missing(['moreInfoLinkUrl', 'moreInfoBody'])).toHaveLength(1);
});
