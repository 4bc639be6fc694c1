import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({ room: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });

/**
 * Fills its parent down to the keyboard. Phones lay the keyboard over the application, and over a field or a
 * button that stands low.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={styles.room}>
    {children}
  </KeyboardAvoidingView>
);
