import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { useAppSelector } from '@core/store/hooks';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const isVisible = useAppSelector(isBottomTabBarVisibleSelector);
  if (!isVisible) return null;

  return (
    <Row
      role="tablist"
      justifyContent="space-evenly"
      borderTopWidth={1}
      borderColor="$cardBorderColor"
      py="$1"
    >
      {state.routes.map(({ key, name }, index) => {
        const { options } = descriptors[key];
        const focused = state.index === index;
        const tint = (focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor) ?? '';
        return (
          <TouchableOpacity
            key={key}
            testID="bottom-tab"
            role="tab"
            aria-selected={focused}
            aria-label={options.title}
            style={styles.button}
            onPress={() => navigation.navigate(name)}
          >
            {options.tabBarIcon?.({ focused, color: tint, size: 1 })}
            <Paragraph
              fontSize={10}
              textAlign="center"
              fontWeight={focused ? '700' : '400'}
              style={{ color: tint }}
            >
              {options.title}
            </Paragraph>
          </TouchableOpacity>
        );
      })}
    </Row>
  );
}

// Five of them fit a phone that is 360 wide.
const styles = StyleSheet.create({ button: { flexShrink: 1, width: 80, alignItems: 'center' } });
