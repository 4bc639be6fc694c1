/** Separate from the other date helpers, because the sign-in screen needs only this one. */
export const currentYear = new Date().getFullYear();
