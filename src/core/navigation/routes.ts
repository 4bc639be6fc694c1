import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

/**
 * Every route of the app and its params. Each area adds its own from its `routes.ts` by declaration merging, so an
 * unknown route or a missing param fails the type check in any area.
 */
export interface RegisteredRoutes {
  Login: undefined;
  TokenRefreshFail: undefined;
  BottomTab: Nested<Pick<RegisteredRoutes, 'Home'>>;
  Home: Nested<Pick<RegisteredRoutes, 'Dashboard' | 'IdCardsEntry'>>;
  ClaimsDashboard: undefined;
  CoverageDashboard: undefined;
  FindCare: undefined;
}

export type AppRoutes = { [Name in keyof RegisteredRoutes]: RegisteredRoutes[Name] };
export type RouteName = keyof AppRoutes;

/** Params of a route that mounts another stack: nothing for its first screen, or `{ screen, params }`. */
export type Nested<Routes extends object> = NavigatorScreenParams<Routes> | undefined;

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<AppRoutes, Name>;
export type AppNavigation = NativeStackNavigationProp<AppRoutes>;

/** `useNavigation`, typed with all routes. An action that the closest stack can't handle bubbles up to its parents. */
export const useAppNavigation = () => useNavigation<AppNavigation>();
