import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  frame: { flex: 1, outlineOffset: -2 },
  content: { flexGrow: 1 },
});

/** Scrolls the part of a screen below its search field, which the keyboard can make very short. */
export const SearchBody = ({ children }: PropsWithChildren) => (
  <ScrollView
    tabIndex={0}
    style={styles.frame}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
