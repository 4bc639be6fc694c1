import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({ room: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });

interface KeyboardRoomProps {
  /** `false` where the content makes room for the keyboard itself. */
  isNeeded?: boolean;
  children: ReactNode;
}

/**
 * Fills its parent, which begins at the screen's upper edge, down to the keyboard. Phones lay the keyboard over the
 * application, and over a field or a button that stands low.
 */
export const KeyboardRoom = ({ isNeeded = true, children }: KeyboardRoomProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={isNeeded} style={styles.room}>
    {children}
  </KeyboardAvoidingView>
);
