/**
 * A member may drag a file onto the page to attach it. Firefox and Safari would open it in place of the app, which ends
 * the session.
 */
export function refuseDroppedFiles(): void {
  window.addEventListener('dragover', (event) => {
    if (!event.dataTransfer?.types.includes('Files')) return;
    event.preventDefault();
    event.dataTransfer.dropEffect = 'none';
  });
}
