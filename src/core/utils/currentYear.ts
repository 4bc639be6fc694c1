/** Apart from the other date functions, because the sign-in screen needs nothing else of them. */
export const currentYear = new Date().getFullYear();
