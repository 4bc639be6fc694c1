import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';

import { isBottomTabBarVisibleSelector } from '@core/store/appSelectors';
import { useAppSelector } from '@core/store/hooks';
import { planSwitchLoadingSelector } from '@core/store/userSelectors';
import { choiceKeys } from '@ui/components/choiceKeys';
import { manualActivation } from '@ui/keyboard/keyboard';
import { leaveTab } from '@ui/navigation/useUnsavedInput';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const isVisible = useAppSelector(isBottomTabBarVisibleSelector);
  const isSwitchingPlans = useAppSelector(planSwitchLoadingSelector);
  // During a plan switch, every tab would show the previous plan. Unmounting the buttons also frees that plan's data: on
  // web, a `Pressable` keeps its last `pointerenter` event, and with it the screen from which the pointer came.
  if (!isVisible || isSwitchingPlans) return null;
  const widths = labelWidths(state.routes.map(({ key }) => descriptors[key].options.title ?? ''));

  return (
    <View role="navigation">
      <Row
        role="tablist"
        {...manualActivation}
        borderTopWidth={1}
        borderColor="$cardBorderColor"
        px={2}
        py="$1"
      >
        {state.routes.map(({ key, name }, index) => {
          const { options } = descriptors[key];
          const focused = state.index === index;
          const tint = (focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor) ?? '';
          const open = () => {
            // Navigating to the focused tab would push its initial screen on top of its current stack.
            if (!focused) leaveTab(() => navigation.navigate(name));
          };
          return (
            <Pressable
              key={key}
              testID="bottom-tab"
              role="tab"
              aria-selected={focused}
              aria-label={options.title}
              style={[styles.button, { flexBasis: widths[index] }]}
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

/**
 * The estimated widths of the labels, which share the rest of the bar equally. Tabs are equally wide, unless a long
 * label such as "Reclamaciones" needs room from the short ones. Longer labels wrap.
 */
const labelWidths = (labels: string[]): number[] => {
  const minLength = labels.some(({ length }) => length > 9) ? 6 : 9;
  return labels.map(({ length }) => Math.min(Math.max(length, minLength), 14) * 5.5);
};

// Five tabs fit a 320-point screen, as long as the labels don't scale with the system font size.
const styles = StyleSheet.create({
  button: { flexGrow: 1, minHeight: 44, alignItems: 'center', borderRadius: 8 },
  // The negative margin keeps a label from wrapping when it turns bold, which would change the bar's height.
  label: { fontSize: 10, lineHeight: 15, marginHorizontal: -2 },
});
