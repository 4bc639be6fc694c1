import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });

interface KeyboardInsetProps {
  /** Pass `false` if the content handles keyboard avoidance itself. */
  enabled?: boolean;
  children: ReactNode;
}

/**
 * Fills its parent down to the top of the keyboard; the parent must start at the top of the screen. On native
 * the keyboard overlays the app and would cover fields and buttons near the bottom.
 */
export const KeyboardInset = ({ enabled = true, children }: KeyboardInsetProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={enabled} style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);
