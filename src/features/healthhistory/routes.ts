import type { Nested } from '@core/navigation/routes';

export const MY_HEALTH_HISTORY_ROUTE_NAMES = {
  MY_HEALTH_HISTORY_SCREEN: 'MyHealthHistoryScreen',
  MY_HEALTH_HISTORY_SUMMARY: 'MyHealthHistorySummary',
  MY_HEALTH_HISTORY_TEST_RESULTS: 'MyHealthHistoryTestResults',
  MY_HEALTH_HISTORY_DOCTOR_VISITS: 'MyHealthHistoryDoctorVisits',
} as const;

export type HealthHistoryRoutes = {
  MyHealthHistoryScreen: undefined;
  MyHealthHistorySummary: undefined;
  MyHealthHistoryTestResults: { selectedMember: string };
  MyHealthHistoryDoctorVisits: { selectedMember: string };
};

declare module '@core/navigation/routes' {
  interface RegisteredRoutes extends HealthHistoryRoutes {
    MyHealthHistory: Nested<HealthHistoryRoutes>;
  }
}
