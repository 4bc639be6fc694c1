import type { Ref } from 'react';
import {
  type HostInstance,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
} from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import { type BoxStyleProps, useStyleProps } from './styleProps';

export interface PressableProps
  extends Omit<NativePressableProps, keyof BoxStyleProps | 'style'>, BoxStyleProps {
  style?: NativePressableProps['style'];
  /** How the control looks while it is pressed. */
  pressedOpacity?: number;
  ref?: Ref<HostInstance>;
}

const base: ThemedStyle = { flexDirection: 'column' };

/**
 * Anything that reacts to a press and isn't a `Button`: a row, a card, a picture. It is announced as a button;
 * pass `role="link"` for what leads elsewhere, and an `aria-label` when it holds no text.
 */
export const Pressable = ({ pressedOpacity = 0.6, style: own, ...props }: PressableProps) => {
  const { style, rest } = useStyleProps(props, base);
  return (
    <NativePressable
      role="button"
      {...rest}
      style={(state) => [
        style,
        typeof own === 'function' ? own(state) : own,
        state.pressed && { opacity: pressedOpacity },
      ]}
    />
  );
};
