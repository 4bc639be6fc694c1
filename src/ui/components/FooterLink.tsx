import type { ReactNode } from 'react';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { SuperscriptParagraph } from './SuperscriptParagraph';

interface FooterLinkProps {
  headline: string;
  text?: string;
  icon: ReactNode;
  /** Replaces `icon` in the dark theme. */
  iconDark?: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A full-width row with an illustration that leads to a program or another part of the app. */
export function FooterLink({ headline, text, icon, iconDark, onPress, testID }: FooterLinkProps) {
  const isDark = useIsDarkMode();
  return (
    <Pressable
      testID={testID}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      gap={8}
      px={20}
      py={12}
      bg="$cardBackground"
    >
      {(isDark && iconDark) || icon}
      <Column flex={1}>
        <SuperscriptParagraph fontWeight="700">{headline}</SuperscriptParagraph>
        {text ? <Paragraph size="$3">{text}</Paragraph> : null}
      </Column>
      <ChevronIcon />
    </Pressable>
  );
}
