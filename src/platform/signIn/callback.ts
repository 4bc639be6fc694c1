/** No-op on native, where sign-in redirects to the app's URL scheme. Only web loads a callback page. */
export {};
