import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { BoxStyleProps } from '@ui/primitives/styleProps';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });

interface OverlayCardProps extends BoxStyleProps {
  children: ReactNode;
  /** Stays fixed while the content above it scrolls. */
  footer?: ReactNode;
  /** Shrinks on narrow screens to keep a margin. */
  width?: number;
  testID?: string;
}

/** A card centered in an `Overlay`. At large text sizes it fills the screen and its content scrolls. */
export const OverlayCard = ({ children, footer, ...props }: OverlayCardProps) => (
  <Column
    alignSelf="center"
    maxWidth="100%"
    maxHeight="90%"
    overflow="hidden"
    bg="$cardBackground"
    borderWidth={1}
    borderColor="$cardBorderColor"
    {...props}
  >
    <ScrollView
      // Lets the arrow keys scroll the content, which only overflows in large text.
      tabIndex={useActiveTheme().isTextLarge ? 0 : undefined}
      style={styles.body}
      bounces={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {footer}
  </Column>
);
