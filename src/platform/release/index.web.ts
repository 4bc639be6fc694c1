/**
 * Reloads the page if its host has a newer release, which removes the files that this page has yet to load. Returns a
 * function that cancels the check.
 */
export function reloadIfOutdated(): () => void {
  const request = new AbortController();
  fetch('/', { cache: 'no-cache', signal: request.signal })
    .then((response) => response.text())
    .then(
      (page) => {
        // The names of the scripts have a hash. An error page and the development server's page have none of them.
        const scripts = page.match(/\/_expo\/static\/js\/[\w./-]+/g);
        if (scripts?.some((path) => !document.querySelector(`script[src*="${path}"]`))) location.reload();
      },
      () => undefined, // Offline or cancelled.
    );
  return () => request.abort();
}
