import { html, raw } from 'hono/html';

import { page } from '../pages/page.ts';

import type { Conversation } from './conversation.ts';

const texts = {
  en: { title: 'Sandbox chat with a scripted agent', message: 'Message', send: 'Send', end: 'End chat' },
  es: {
    title: 'Chat de prueba con una agente simulada',
    message: 'Mensaje',
    send: 'Enviar',
    end: 'Terminar el chat',
  },
};

const style = raw(`<style>
main { display: flex; flex-direction: column; gap: .5rem; height: 100vh; max-width: none; padding: .75rem 1rem .25rem; }
h1 { font-size: .8rem; font-weight: 400; color: var(--soft); text-align: center; }
#log { flex: 1; overflow-y: auto; display: flex; flex-direction: column; gap: .5rem; }
#log p { margin: 0; max-width: 85%; padding: .5rem .85rem; border-radius: 1rem; overflow-wrap: anywhere; }
.agent { align-self: start; background: var(--card); color: var(--ink); border: 1px solid var(--line); }
.member { align-self: end; background: var(--accent); color: var(--card); }
form { display: flex; gap: .5rem; }
input { flex: 1; min-width: 0; padding: .5rem .75rem; background: var(--card); border: 1px solid var(--line); border-radius: .75rem; }
</style>`);

// Posts with fetch: a form submission in a frame would add entries to the app's browser history.
const script = raw(`<script>
const [log, form, end] = ['log', 'form', 'end'].map((id) => document.getElementById(id));
const post = (path, body) => fetch(location.pathname + path, { method: 'POST', body: JSON.stringify(body) });
log.scrollTop = log.scrollHeight;
end.onclick = () => post('/end', {});
form.onsubmit = async (event) => {
  event.preventDefault();
  const text = form.text.value;
  form.reset();
  const response = await post('/lines', { text }).catch(() => undefined);
  if (!response?.ok) return void (form.text.value = (text + ' ' + form.text.value).trim());
  for (const line of await response.json()) {
    log.append(Object.assign(document.createElement('p'), { className: line.from, textContent: line.text }));
  }
  log.scrollTop = log.scrollHeight;
};
</script>`);

export function conversationPage({ language, lines }: Conversation) {
  const { title, message, send, end } = texts[language];
  const content = html`${style}
    <h1>${title}</h1>
    <div id="log" role="log" tabindex="0">
      ${lines.map(({ from, text }) => html`<p class="${from}">${text}</p>`)}
    </div>
    <form id="form">
      <input name="text" aria-label="${message}" placeholder="${message}" autocomplete="off" required />
      <button>${send}</button>
    </form>
    <button id="end" class="plain">${end}</button>
    ${script}`;
  return page({ title, language, content });
}
