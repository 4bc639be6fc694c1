/** Whom the flags are read for: a device, or a signed-in member on it. */
export type FlagContext = Readonly<Record<string, unknown>> & { kind: string };
