import { html } from 'hono/html';

import { behaviorResponses, behaviorsOf, type Behavior, type BehaviorResponse } from '../behaviors.ts';
import { flagValues } from '../flagValues.ts';
import { recorded, recordedKinds } from '../recorder.ts';
import type { World } from '../world.ts';

import { page } from './page.ts';

const responseLabels: Record<BehaviorResponse, string> = {
  unauthorized: '401: token expired',
  updateRequired: '403: update required',
  error: '500: server error',
  empty: 'empty body',
  malformed: 'malformed JSON',
  noFields: 'empty JSON object',
  nulls: 'all values null',
  wrongTypes: 'Fields of the wrong type',
  wrongShapes: 'Objects for lists, strings for objects',
  html: 'An HTML page with status 200',
  plainText: 'plain text instead of JSON',
  drop: 'connection dropped',
};

const paths = [
  ['/api/*', 'the whole member API'],
  ['/api/baseResources/oskel', 'base resources'],
  ['/api/home', 'home document at sign-in'],
  ['/api/plans/*/home', 'home document of a plan'],
  ['/oauth/token', 'tokens'],
  ['/oauth/revoke', 'revocation'],
];

const button = (action: string, label: string) =>
  html`<form method="post" class="inline"><button name="do" value="${action}">${label}</button></form>`;

const describe = ({ method, path, delay, response, times }: Behavior) =>
  [
    `${method ?? ''} ${path}`,
    delay ? `${delay} ms delay` : '',
    response ? responseLabels[response] : '',
    times === undefined ? '' : `${times} more`,
  ]
    .filter(Boolean)
    .join(', ');

const behaviorForm = html`<form method="post" class="fields">
  <label>
    Path
    <input name="path" list="paths" value="/api/*" />
  </label>
  <datalist id="paths">
    ${paths.map(([path, name]) => html`<option value="${path}">${name}</option>`)}
  </datalist>
  <label>
    Response
    <select name="response">
      <option value="">normal</option>
      ${behaviorResponses.map((name) => html`<option value="${name}">${responseLabels[name]}</option>`)}
    </select>
  </label>
  <label>Delay (ms) <input name="delay" type="number" min="0" step="100" /></label>
  <label>Times (empty: always) <input name="times" type="number" min="1" /></label>
  <button name="do" value="behave">Apply</button>
</form>`;

const flagButton = ([name, value]: [string, boolean]) =>
  html`<form method="post">
    <input type="hidden" name="flag" value="${name}" />
    <input type="hidden" name="value" value="${String(!value)}" />
    <button class="choice" name="do" value="flag" role="switch" aria-checked="${String(value)}">
      <span>${name}</span><strong>${value ? 'on' : 'off'}</strong>
    </button>
  </form>`;

export const controlPage = (world: World) => {
  const behaviors = behaviorsOf(world);
  const kinds = recordedKinds(world);
  return page({
    title: 'Sandbox',
    content: html`<h1>Sandbox</h1>
      <p><a href="/">Open the application</a></p>

      <h2>Responses</h2>
      ${behaviorForm}
      ${
        behaviors.length === 0
          ? html`<p>All endpoints respond normally.</p>`
          : html`<ul>
                ${behaviors.map((behavior) => html`<li>${describe(behavior)}</li>`)}
              </ul>
              ${button('behaveNormally', 'Clear overrides')}`
      }

      <h2>Feature flags</h2>
      ${Object.entries(flagValues(world)).map(flagButton)}

      <h2>Recorded events</h2>
      ${
        kinds.length === 0
          ? html`<p>Nothing yet.</p>`
          : html`<ul>
                ${kinds.map(
                  (kind) =>
                    html`<li>
                      <a href="/control/recorded/${kind}">${kind}</a>: ${recorded(world, kind).length}
                    </li>`,
                )}
              </ul>
              ${button('forget', 'Clear events')}`
      }

      <h2>Session</h2>
      ${button('expire', 'Expire the access tokens')} ${button('reset', 'Reset everything')}`,
  });
};
