import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  frame: { outlineOffset: -2 },
  short: { flexGrow: 0 },
  content: { flexGrow: 1 },
});

interface SearchBodyProps {
  /** What follows comes right below the content, rather than at the end of the screen. */
  isShort?: boolean;
}

/** Scrolls the part of a screen below its search field, which the keyboard can make very short. */
export const SearchBody = ({ isShort, children }: PropsWithChildren<SearchBodyProps>) => (
  <ScrollView
    tabIndex={0}
    style={[styles.frame, isShort && styles.short]}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
