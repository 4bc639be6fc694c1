/** Phones come back from signing in through the application's own scheme; only the browser loads a page. */
export {};
