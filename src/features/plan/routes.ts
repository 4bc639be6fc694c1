export type HomeRoutes = {
  Dashboard: { enrollPaperless?: boolean } | undefined;
  PlanSelection: undefined;
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends HomeRoutes {}
}
