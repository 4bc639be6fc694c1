import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });

interface KeyboardInsetProps {
  /** Pass `false` if the content handles keyboard avoidance itself. */
  enabled?: boolean;
  /** Where the parent starts, in points below the top of the screen. */
  top?: number;
  children: ReactNode;
}

/**
 * Fills its parent down to the top of the keyboard. On native the keyboard overlays the app and would cover fields and
 * buttons near the bottom.
 */
export const KeyboardInset = ({ enabled = true, top, children }: KeyboardInsetProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={enabled} keyboardVerticalOffset={top} style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);
