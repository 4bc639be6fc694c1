/** Opens the mail app at its inbox, and rejects if there is none. Undefined where the platform can't do that. */
export type OpenInbox = (() => Promise<unknown>) | undefined;
