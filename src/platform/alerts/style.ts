/** Matches the app's own dialogs, in light and dark mode. */
export const alertStyle = `
.alert {
  --surface: #fff; --text: #464645; --action: #0f6dbe; --danger: #e10000; --line: #dedede;
  box-sizing: border-box; width: min(320px, calc(100vw - 32px)); max-height: calc(100vh - 32px);
  margin: auto; padding: 0; overflow: auto; border: 0; border-radius: 14px;
  background: var(--surface); color: var(--text);
  font: 400 1rem/1.5 OpenSans, system-ui, sans-serif; text-align: center;
  box-shadow: 0 8px 32px #0004;
}
.alert::backdrop { background: #0008; }
.alert-text { padding: 20px 20px 16px; }
.alert h2 { margin: 0; font-size: 1.125rem; font-weight: 700; }
.alert p { margin: 8px 0 0; white-space: pre-line; }
.alert-buttons { display: flex; flex-wrap: wrap; gap: 1px; background: var(--line); border-top: 1px solid var(--line); }
.alert button {
  flex: 1 1 40%; min-height: 48px; padding: 12px 8px; border: 0; cursor: pointer;
  background: var(--surface); color: var(--action); font: inherit;
}
.alert button.is-strong { font-weight: 700; }
.alert button.is-destructive { color: var(--danger); }
.alert button:focus-visible { outline: 3px solid var(--action); outline-offset: -5px; border-radius: 8px; }
@media (prefers-color-scheme: dark) {
  .alert { --surface: #1c1c1e; --text: #fff; --action: #4fa8f3; --danger: #ff6b6b; --line: #464645; }
}
`;
