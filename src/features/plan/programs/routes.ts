export type ProgramRoutes = {
  Fennory: undefined;
  LearnToLive: undefined;
  EAP: undefined;
  Payments: undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends ProgramRoutes {}
}
