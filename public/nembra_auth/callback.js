// Ends the sign-in popup without loading the app a second time. On a host that doesn't serve callback.html for
// this URL, src/platform/signIn/callback.web.ts does the same.
new BroadcastChannel('sign-in-callback').postMessage(location.href);
history.replaceState(null, '', '/');
close();
