export const TEXT_VERIFICATION_STATUS = {
  confirmed: 'CONFIRMED_CELL',
  unconfirmed: 'UNCONFIRMED_CELL',
} as const;

/** Takes the field's text, in which ten digits have already been formatted. */
export const isValidPhone = (entry: string): boolean => /^[2-9]\d\d-\d{3}-\d{4}$/.test(entry);

export const isValidEmail = (entry: string): boolean =>
  /^[a-z\d]+([._-][a-z\d]+)*@[a-z\d]+([.-][a-z\d]+)*\.[a-z]{2,}$/i.test(entry);
