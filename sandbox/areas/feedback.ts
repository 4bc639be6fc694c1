import { html } from 'hono/html';

import { page } from '../pages/page.ts';
import { record } from '../recorder.ts';
import { languageOf } from '../request.ts';

import type { ServiceArea } from './area.ts';

const texts = {
  en: {
    title: 'App feedback',
    rating: 'How do you like the app?',
    comment: 'What could we do better?',
    send: 'Send',
    thanks: 'Thank you! You can close this page.',
  },
  es: {
    title: 'Comentarios sobre la aplicación',
    rating: '¿Qué le parece la aplicación?',
    comment: '¿Qué podríamos mejorar?',
    send: 'Enviar',
    thanks: '¡Gracias! Puede cerrar esta página.',
  },
};

/** Stands in for the feedback vendor's survey. Submissions are recorded with the other feedback events. */
export const feedback: ServiceArea = (app, world) => {
  app.on(['GET', 'POST'], '/feedback/:formId', async (c) => {
    const language = languageOf(c);
    const { title, rating, comment, send, thanks } = texts[language];
    const respond = (body: unknown) =>
      c.html(
        page({
          title,
          language,
          content: html`<h1>${title}</h1>
            ${body}`,
        }),
      );

    if (c.req.method === 'POST') {
      const fields = Object.fromEntries(new URLSearchParams(await c.req.text()));
      record(world, 'feedback', [{ ...fields, type: 'submitted', formId: c.req.param('formId') }]);
      return respond(html`<p>${thanks}</p>`);
    }
    const stars = [5, 4, 3, 2, 1].map(
      (count) => html`<option value="${count}">${'★'.repeat(count)}</option>`,
    );
    return respond(
      html`<form method="post" class="fields" style="grid-template-columns: 1fr">
        <label
          >${rating}<select name="rating">
            ${stars}
          </select></label
        >
        <label>${comment}<input name="comment" /></label>
        <button>${send}</button>
      </form>`,
    );
  });
};
