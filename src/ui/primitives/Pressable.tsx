import type { Ref } from 'react';
import {
  type HostInstance,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
} from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';

import { type BoxStyleProps, useStyleAndRest } from './styleProps';

export interface PressableProps
  extends Omit<NativePressableProps, keyof BoxStyleProps | 'style'>, BoxStyleProps {
  style?: NativePressableProps['style'];
  /** Style applied while pressed. */
  pressedOpacity?: number;
  ref?: Ref<HostInstance>;
}

const base: ThemedStyle = { flexDirection: 'column' };

/**
 * Any pressable element that isn't a `Button`, such as a row, card or image. It is announced as a button;
 * pass `role="link"` for navigation, and an `aria-label` if it contains no text.
 */
export const Pressable = ({ pressedOpacity = 0.6, style: own, ...props }: PressableProps) => {
  const { style, rest } = useStyleAndRest(props, base);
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
