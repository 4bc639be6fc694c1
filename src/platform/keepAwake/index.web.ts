/** No-op on web: browsers can grant a wake lock after its release, and would then keep it. */
export const KeepAwake = () => null;
