export const TEXT_VERIFICATION_STATUS = {
  confirmed: 'CONFIRMED_CELL',
  unconfirmed: 'UNCONFIRMED_CELL',
} as const;

export const isValidPhone = (entry: string): boolean => /^[2-9]\d{9}$/.test(entry.replace(/[^\d+]/g, ''));

export const isValidEmail = (entry: string): boolean =>
  /^[a-z\d]+([._-][a-z\d]+)*@[a-z\d]+([.-][a-z\d]+)*\.[a-z]{2,}$/i.test(entry);
