import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';

import { fullName } from '../format.ts';
import { page } from '../pages/page.ts';
import { eapDocument } from '../programs/eap.ts';
import { languageOf, originOf } from '../request.ts';
import { memberBySsoToken } from '../session/signIns.ts';

import type { PlanArea, ServiceArea } from './area.ts';

export const programs: PlanArea = (routes) => {
  routes.get('/eap', (c) => c.json(eapDocument(originOf(c), languageOf(c))));
};

const paymentTexts = {
  en: {
    title: 'Pay your premium',
    signedIn: (name: string) => `Signed in as ${name}. This sandbox page stands in for the portal.`,
    amount: 'Amount due',
    method: 'Payment method',
    account: 'Checking',
  },
  es: {
    title: 'Pague su prima',
    signedIn: (name: string) => `Sesión iniciada como ${name}. Esta página de prueba representa el portal.`,
    amount: 'Monto a pagar',
    method: 'Forma de pago',
    account: 'Cuenta corriente',
  },
};

/** The payment portal. It gets no form: the cookie alone signs the member in. */
export const paymentPortal: ServiceArea = (app, world) => {
  app.get('/oskel/payments', (c) => {
    const member = memberBySsoToken(world, getCookie(c, world.ssoCookie) ?? '');
    const language = languageOf(c);
    const { title, signedIn, amount, method, account } = paymentTexts[language];
    const content = member
      ? html`<h1>${title}</h1>
          <p>${signedIn(fullName(member))}</p>
          <table>
            <tbody>
              <tr>
                <th scope="row">${amount}</th>
                <td>$412.60</td>
              </tr>
              <tr>
                <th scope="row">${method}</th>
                <td>${account} ••••4821</td>
              </tr>
            </tbody>
          </table>`
      : html`<h1>Single sign-on failed</h1>
          <p>The single sign-on cookie is missing, or its sign-in has ended.</p>`;
    return c.html(page({ title, language, content }), member ? 200 : 403);
  });
};
