/** Whom the flags are read for: a device, or a signed-in member on it. */
export type FlagContext = Readonly<Record<string, unknown>> & { kind: string };

/** What the application uses of the vendor's clients, which differ between phones and browser. */
export interface VendorClient {
  boolVariation: (name: string, defaultValue: boolean) => boolean;
  identify: (context: FlagContext) => Promise<unknown>;
  onChange: (listener: () => void) => void;
}
