/** The flag evaluation context: a device, or a signed-in member on it. */
export type FlagContext = Readonly<Record<string, unknown>> & { kind: string };

/** The subset of the vendor SDKs that the app uses. Native and web have different SDKs. */
export interface VendorClient {
  boolVariation: (name: string, defaultValue: boolean) => boolean;
  identify: (context: FlagContext) => Promise<unknown>;
  onChange: (listener: () => void) => void;
}
