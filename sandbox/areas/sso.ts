import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';

import { fullName } from '../format.ts';
import type { Localized } from '../members/types.ts';
import { page } from '../pages/page.ts';
import { languageOf, originOf } from '../request.ts';
import { memberBySsoToken } from '../session/signIns.ts';
import type { World } from '../world.ts';

import type { ServiceArea } from './area.ts';

const gateway = '/am/gateway';
const landing = '/am/idpssoinitpost';

const partners: Record<string, Localized> = {
  PRIME: { en: 'Pharmacy benefit manager', es: 'Administrador de beneficios de farmacia' },
  ESI: { en: 'Home delivery pharmacy', es: 'Farmacia con entrega a domicilio' },
  RXSAVINGS: { en: 'Prescription savings', es: 'Ahorros en recetas' },
  DIRECTORY: { en: 'Provider directory', es: 'Directorio de proveedores' },
  VIRTUALVISITS: { en: 'Virtual visits', es: 'Consultas virtuales' },
  MAKEPAYMENT: { en: 'Payments', es: 'Pagos' },
  FENNORY: { en: 'Fennory wellness', es: 'Bienestar de Fennory' },
};

const otherPartner: Localized = { en: 'Partner site', es: 'Sitio asociado' };

const texts = {
  en: {
    signedIn: (name: string) => `Signed in as ${name}. This sandbox page stands in for the partner’s site.`,
    received: 'What the site received',
  },
  es: {
    signedIn: (name: string) =>
      `Sesión iniciada como ${name}. Esta página de prueba representa el sitio del socio.`,
    received: 'Lo que recibió el sitio',
  },
};

const masked = (value: string) => (value.length > 4 ? `••••${value.slice(-4)}` : '•'.repeat(value.length));

const formOf = async (c: Context) => new URLSearchParams(await c.req.text());

const errorPage = (reason: string) =>
  page({
    title: 'Single sign-on refused',
    content: html`<h1>Single sign-on failed</h1>
      <p>${reason}</p>`,
  });

const handleLanding = async (c: Context, world: World) => {
  const form = await formOf(c);
  const member = memberBySsoToken(world, getCookie(c, world.ssoCookie) ?? '');
  if (!member)
    return c.html(errorPage('The single sign-on cookie is missing, or its sign-in has ended.'), 403);
  const policyId = form.get('policyId');
  if (policyId && !member.plans.some((plan) => plan.policyId === policyId))
    return c.html(errorPage('The policyId belongs to another member.'), 403);
  const language = languageOf(c);
  const { signedIn, received } = texts[language];
  const partner = (partners[form.get('x-sso-target') ?? ''] ?? otherPartner)[language];
  return c.html(
    page({
      title: partner,
      language,
      content: html`<h1>${partner}</h1>
        <p>${signedIn(fullName(member))}</p>
        <details>
          <summary>${received}</summary>
          <table>
            <tbody>
              ${[...form].map(
                ([name, value]) =>
                  html`<tr>
                    <th scope="row">${name}</th>
                    <td>${name === 'x-sso-target' ? value : masked(value)}</td>
                  </tr>`,
              )}
            </tbody>
          </table>
        </details>`,
    }),
  );
};

/** Re-posts the fields to the `goto` URL. Browsers auto-submit; native apps may post them directly. */
const handleGateway = async (c: Context) => {
  const origin = originOf(c);
  const target = new URL(c.req.query('goto') ?? landing, origin);
  if (target.origin !== origin) return c.html(errorPage('The redirect URL has a different origin.'), 400);
  const fields = [...(await formOf(c))];
  return c.html(
    page({
      title: 'One moment',
      content: html`<h1>Redirecting…</h1>
        <form method="post" action="${target.href}">
          ${fields.map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}" />`)}
          <noscript><button>Continue</button></noscript>
        </form>
        <script>
          document.forms[0].submit();
        </script>`,
    }),
  );
};

/** The partner side of single sign-on. URLs with `via=gateway` go through a "&goto=" redirect first. */
export const sso: ServiceArea = (app, world) => {
  app.on(['GET', 'POST'], landing, (c) => {
    const url = new URL(c.req.url);
    if (url.searchParams.get('via') !== 'gateway') return handleLanding(c, world);
    url.searchParams.delete('via');
    return c.redirect(`${gateway}?realm=members&goto=${encodeURIComponent(url.href)}`, 307);
  });
  app.on(['GET', 'POST'], gateway, handleGateway);
};
