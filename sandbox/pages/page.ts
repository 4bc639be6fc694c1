import { html, raw } from 'hono/html';

const style = raw(`
:root { color-scheme: light dark; --paper: #f4f6f9; --card: #fff; --ink: #1b2733; --soft: #51606f;
  --line: #d5dce4; --accent: #0b5cad; --press: #e8f1fb; }
@media (prefers-color-scheme: dark) { :root { --paper: #10171f; --card: #1a242f; --ink: #eef2f6;
  --soft: #a9b6c3; --line: #33414f; --accent: #7db8f5; --press: #22324a; } }
* { box-sizing: border-box; }
body { margin: 0; background: var(--paper); color: var(--ink); font: 16px/1.5 system-ui, sans-serif; }
main { max-width: 30rem; margin: 0 auto; padding: 2rem 1rem 3rem; }
h1 { font-size: 1.5rem; line-height: 1.25; margin: 0 0 .25rem; }
h2 { font-size: 1.1rem; margin: 2rem 0 .5rem; }
p { margin: 0 0 1.25rem; color: var(--soft); }
a { color: var(--accent); }
button, input, select { font: inherit; color: inherit; }
button { cursor: pointer; border: 1px solid var(--line); border-radius: .75rem; background: var(--card);
  padding: .6rem 1rem; min-height: 2.75rem; }
button:hover { background: var(--press); }
:focus-visible { outline: 3px solid var(--accent); outline-offset: 2px; }
.choice { display: flex; gap: .9rem; align-items: center; width: 100%; text-align: left;
  padding: .85rem 1rem; margin-bottom: .75rem; }
.choice strong, .choice small { display: block; }
.choice small { color: var(--soft); font-size: .875rem; }
.initials { flex: none; display: grid; place-items: center; width: 2.75rem; height: 2.75rem;
  border-radius: 50%; background: var(--press); color: var(--accent); font-weight: 600; }
.choice strong:last-child { margin-left: auto; }
.inline { display: inline-block; margin: 0 .5rem .5rem 0; }
.fields { display: grid; grid-template-columns: 1fr 1fr; gap: .75rem; margin-bottom: 1rem; }
.fields label { font-size: .875rem; color: var(--soft); }
.fields label:first-child, .fields button { grid-column: 1 / -1; }
.fields input, .fields select { display: block; width: 100%; min-height: 2.75rem; margin-top: .25rem;
  padding: .5rem .75rem; color: var(--ink); background: var(--card); border: 1px solid var(--line);
  border-radius: .75rem; }
.plain { background: none; border-color: transparent; color: var(--accent); width: 100%; }
table { width: 100%; border-collapse: collapse; background: var(--card); border-radius: .75rem; }
th, td { text-align: left; padding: .55rem .75rem; border-bottom: 1px solid var(--line);
  overflow-wrap: anywhere; vertical-align: top; }
`);

interface Page {
  title: string;
  language?: 'en' | 'es';
  content: unknown;
}

export const page = ({ title, language = 'en', content }: Page) =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      <body>
        <main>${content}</main>
      </body>
    </html>`;
