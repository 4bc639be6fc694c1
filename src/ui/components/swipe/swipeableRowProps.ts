import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

import type { ColorReference } from '@ui/theme/styleReferences';

export interface SwipeAction {
  label: string;
  icon: ReactNode;
  backgroundColor: ColorReference;
  /** Defaults to the theme's `actionColorText`. */
  textColor?: ColorReference;
  onPress: () => void;
  /** Lets the row be dragged past the button. Called instead of `onPress` when it is released far out. */
  onFullSwipe?: () => void;
  /** Leaves the row open after the action; close it through the `ref`. */
  keepOpen?: boolean;
  testID?: string;
}

export interface SwipeableRowHandle {
  close: () => void;
}

export interface SwipeableRowProps {
  /** Revealed by swiping to the right. */
  leftAction?: SwipeAction;
  /** Revealed by swiping to the left. */
  rightAction?: SwipeAction;
  actionWidth?: number;
  /** The row moves by the finger's travel divided by this. */
  friction?: number;
  /** Called when the closing animation has ended. */
  onClose?: () => void;
  /**
   * Renders the row, which needs an opaque background. Spread the given props on its pressable: on native they offer
   * the actions to screen readers, and in the browser a mouse swipes the row by it.
   */
  children: (props: Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'>) => ReactNode;
  ref?: Ref<SwipeableRowHandle>;
  testID?: string;
}

export const defaultActionWidth = 88;

/** How far the row must move for a full swipe. */
export const fullSwipeDistance = 200;
