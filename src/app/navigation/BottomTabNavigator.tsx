import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TAB_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useTheme } from '@ui/theme/ThemeProvider';

import { BottomTabBar } from './BottomTabBar';
import { preloadAreas } from './areas';
import { useLoadAhead } from './useLoadAhead';
import { useTabs } from './useTabs';

const Tabs = createBottomTabNavigator();

/** A tab that is left loses its stack, so that it starts again at its first screen. */
const OnlyWhileFocused = ({ children }: { children: ReactNode }) => (useIsFocused() ? children : null);

const drawTabBar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;

export function BottomTabNavigator() {
  const { t } = useTranslation();
  const theme = useTheme();
  const tabs = useTabs();
  useLoadAhead(preloadAreas);

  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={{ flex: 1, backgroundColor: theme.cardBackground }}
    >
      <Tabs.Navigator
        initialRouteName={TAB_ROUTE_NAMES.HOME}
        backBehavior="history"
        tabBar={drawTabBar}
        screenLayout={({ children }) => <OnlyWhileFocused>{children}</OnlyWhileFocused>}
        screenOptions={{
          headerShown: false,
          sceneStyle: { backgroundColor: theme.background },
          tabBarActiveTintColor: theme.tabIconAccent,
          tabBarInactiveTintColor: theme.tabIcon,
        }}
      >
        {tabs.map(({ name, label, component, icon: Icon, initialParams, testID }) => (
          <Tabs.Screen
            key={testID}
            name={name}
            component={component}
            initialParams={initialParams}
            options={{
              title: t(label),
              tabBarIcon: ({ color }) => (
                <View testID={testID} style={{ alignItems: 'center', justifyContent: 'center' }}>
                  <Icon color={color} />
                </View>
              ),
            }}
          />
        ))}
      </Tabs.Navigator>
    </SafeAreaView>
  );
}
