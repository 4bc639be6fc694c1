export interface Link {
  href: string;
}

export type Links<Name extends string = string> = Partial<Record<Name, Link>>;

/** A number in some responses and a string in others. */
export type MemberId = number | string;

/**
 * A response as the server sends it. The response types describe it after normalization, where numbers are numbers
 * and nothing is null.
 */
export type Raw<Value> = Value extends number
  ? number | string
  : Value extends readonly (infer Item)[]
    ? Raw<Item>[]
    : Value extends object
      ? { [Key in keyof Value]?: Raw<Value[Key]> | null }
      : Value;
