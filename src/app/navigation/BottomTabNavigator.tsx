import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TAB_ROUTE_NAMES } from '@core/navigation/routeNames';
import { DateRangeHost } from '@ui/components/DateRangeHost';
import { useTheme } from '@ui/theme/ThemeProvider';

import { BottomTabBar } from './BottomTabBar';
import { TabScene } from './TabScene';
import { preloadAreas } from './preloadAreas';
import { usePreload } from './usePreload';
import { useTabs } from './useTabs';

const Tabs = createBottomTabNavigator();

const renderTabBar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;

export function BottomTabNavigator() {
  const { t } = useTranslation();
  const theme = useTheme();
  const tabs = useTabs();
  usePreload(preloadAreas);

  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={{ flex: 1, backgroundColor: theme.cardBackground }}
    >
      <Tabs.Navigator
        initialRouteName={TAB_ROUTE_NAMES.HOME}
        backBehavior="history"
        tabBar={renderTabBar}
        screenOptions={{
          headerShown: false,
          sceneStyle: { backgroundColor: theme.background },
          tabBarActiveTintColor: theme.tabIconAccent,
          tabBarInactiveTintColor: theme.tabIcon,
        }}
      >
        {tabs.map(({ name, label, component, icon: Icon, initialParams, testID }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            initialParams={initialParams}
            layout={({ children }) => <TabScene initialParams={initialParams}>{children}</TabScene>}
            options={{
              title: t(label),
              tabBarIcon: ({ focused }) => (
                <View testID={testID} style={{ alignItems: 'center', justifyContent: 'center' }}>
                  <Icon color={focused ? '$tabIconAccent' : '$tabIcon'} />
                </View>
              ),
            }}
          />
        ))}
      </Tabs.Navigator>
      {/* Inside the tabs, so that an open dialog closes with them at the end of a session. */}
      <DateRangeHost />
    </SafeAreaView>
  );
}
