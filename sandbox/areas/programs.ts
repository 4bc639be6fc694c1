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

/** The payment portal. It gets no form: the cookie alone signs the member in. */
export const paymentPortal: ServiceArea = (app, world) => {
  app.get('/oskel/payments', (c) => {
    const member = memberBySsoToken(world, getCookie(c, world.ssoCookie) ?? '');
    const content = member
      ? html`<h1>Pay your premium</h1>
          <p>Signed in as ${fullName(member)}. This sandbox page stands in for the portal.</p>
          <table>
            <tbody>
              <tr>
                <th scope="row">Amount due</th>
                <td>$412.60</td>
              </tr>
              <tr>
                <th scope="row">Payment method</th>
                <td>Checking ••••4821</td>
              </tr>
            </tbody>
          </table>`
      : html`<h1>Single sign-on failed</h1>
          <p>The single sign-on cookie is missing, or its sign-in has ended.</p>`;
    return c.html(page({ title: 'Payment portal', content }), member ? 200 : 403);
  });
};
