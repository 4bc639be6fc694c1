import type { EapResponse } from '../../src/features/plan/programs/types.ts';
import { publicSiteUrl } from '../areas/publicSites.ts';
import type { Language } from '../language.ts';

const texts = {
  en: {
    title: 'Employee Assistance Program',
    content: `<p>Life doesn't always go to plan. You and your household can get <b>free, confidential</b> help with:</p>
      <ul><li>Stress, grief and relationships</li><li>Child and elder care</li><li>Legal and money questions</li></ul>
      <p>Six counseling sessions a year are included.</p>`,
    web: 'Find a counselor or browse guides online.',
    phone: 'Or talk to someone, day or night',
  },
  es: {
    title: 'Programa de Asistencia para empleados',
    content: `<p>La vida no siempre sale según lo previsto. Su hogar puede recibir ayuda <b>gratuita y confidencial</b> con:</p>
      <ul><li>Estrés, duelo y relaciones</li><li>Cuidado de niños y mayores</li><li>Dudas legales y financieras</li></ul>
      <p>Incluye seis sesiones de orientación al año.</p>`,
    web: 'Busque un consejero o consulte guías en línea.',
    phone: 'O hable con alguien, de día o de noche',
  },
};

export function eapDocument(origin: string, language: Language): EapResponse {
  const { title, content, web, phone } = texts[language];
  return {
    title,
    content,
    resources: [
      {
        title: web,
        _links: { web: { href: publicSiteUrl(origin, 'https://eap.example/employee-assistance') } },
      },
      { _links: { phone: { href: '1 (800) 555-0129', title: phone } } },
    ],
  };
}
