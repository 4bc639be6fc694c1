import { type MenuComponentProps, MenuView } from '@react-native-menu/menu';
import type { ComponentType } from 'react';
import type { AccessibilityProps } from 'react-native';

import type { PopUpMenuProps } from './types';

/** The native view accepts accessibility props, but its types omit them. */
const Menu = MenuView as ComponentType<MenuComponentProps & AccessibilityProps>;

/** Native menu that opens when its children are pressed. */
export const PopUpMenu = ({
  items,
  selectedId,
  onChoose,
  'aria-label': label,
  valueText,
  children,
  testID,
}: PopUpMenuProps) => (
  <Menu
    accessible
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityValue={{ text: valueText }}
    testID={testID}
    shouldOpenOnLongPress={false}
    // Android shows a checkbox beside each item that has a state.
    actions={items.map(({ id, title }) =>
      selectedId === undefined ? { id, title } : { id, title, state: id === selectedId ? 'on' : 'off' },
    )}
    onPressAction={({ nativeEvent }) => onChoose(nativeEvent.event)}
  >
    {children}
  </Menu>
);
