import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { useAppSelector } from '@core/store/hooks';
import { choiceKeys } from '@ui/components/choiceKeys';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const isVisible = useAppSelector(isBottomTabBarVisibleSelector);
  if (!isVisible) return null;

  return (
    <View role="navigation">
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
          const open = () => {
            // A tab with a first screen of its own would put that on top of what is open.
            if (!focused) navigation.navigate(name);
          };
          return (
            <Pressable
              key={key}
              testID="bottom-tab"
              role="tab"
              aria-selected={focused}
              aria-label={options.title}
              style={[styles.button, isLong(options.title) && styles.wide]}
              onPress={open}
              {...choiceKeys(open)}
            >
              {options.tabBarIcon?.({ focused, color: tint, size: 1 })}
              <Paragraph
                textAlign="center"
                fontWeight={focused ? '700' : '400'}
                maxFontSizeMultiplier={1}
                style={[styles.label, { color: tint }]}
              >
                {options.title}
              </Paragraph>
            </Pressable>
          );
        })}
      </Row>
    </View>
  );
}

/** "Reclamaciones" needs more than a fifth of a narrow phone. */
const isLong = (name = '') => name.length > 12;

// Five of them fit a phone that is 320 wide, as long as the names don't grow with the member's text size.
const styles = StyleSheet.create({
  button: { flexShrink: 1, width: 80, alignItems: 'center' },
  wide: { flexShrink: 0 },
  // A name that grows bold doesn't take another line, and the bar keeps its height.
  label: { fontSize: 10, lineHeight: 15, marginHorizontal: -4 },
});
