import { type MenuComponentProps, MenuView } from '@react-native-menu/menu';
import type { ComponentType } from 'react';
import type { AccessibilityProps } from 'react-native';

import type { PopUpMenuProps } from './types';

/** The native view takes them too; its types don't say so. */
const Menu = MenuView as ComponentType<MenuComponentProps & AccessibilityProps>;

/** The phone's own menu, opened by a press on what it wraps. */
export const PopUpMenu = ({
  items,
  chosenId,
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
    actions={items.map(({ id, title }) => ({ id, title, state: id === chosenId ? 'on' : 'off' }))}
    onPressAction={({ nativeEvent }) => onChoose(nativeEvent.event)}
  >
    {children}
  </Menu>
);
