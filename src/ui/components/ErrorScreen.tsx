import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ErrorGearsPicture } from '@ui/pictures/ErrorGearsPicture';
import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';
import { useActiveTheme } from '@ui/theme/ThemeProvider';

import { Button } from './Button';
import { SuperscriptParagraph } from './SuperscriptParagraph';

interface ErrorScreenProps {
  image?: ReactNode;
  /** Replaces `image` in the dark theme. */
  darkModeImage?: ReactNode;
  heading?: string;
  /** 1 on a screen without a title bar. */
  headingLevel?: 1 | 2;
  text?: string;
  testID?: string;
  /** Shows a retry button. */
  onRetry?: () => void;
  belowMessageContent?: ReactNode;
  imageBottomSpacing?: number;
}

/** An error or empty state, shown in place of a screen's content. */
export const ErrorScreen = ({
  image,
  darkModeImage,
  heading,
  headingLevel,
  text,
  testID,
  onRetry,
  belowMessageContent,
  imageBottomSpacing,
}: ErrorScreenProps) => {
  const { t } = useTranslation();
  const { isDark, isTextLarge } = useActiveTheme();
  const picture = isDark && darkModeImage ? darkModeImage : image;

  return (
    <Column
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      px={isTextLarge ? '$2' : '$4'}
      py="$4"
      // Empty states have a picture of their own, and nothing to retry.
      role={!image || onRetry ? 'alert' : undefined}
      testID={testID}
    >
      {image ? picture : <ErrorGearsPicture width={220} height={180} testID="default-error-image" />}
      <Heading
        level={headingLevel}
        size="$3"
        textAlign="center"
        // Break words that are longer than the line.
        maxWidth="100%"
        mt={imageBottomSpacing || 44}
        mb={10}
        testID="error-screen-heading"
      >
        {heading ?? t('components.errorScreen.heading')}
      </Heading>
      <SuperscriptParagraph textAlign="center" testID="error-screen-description">
        {text ?? t('components.errorScreen.message')}
      </SuperscriptParagraph>
      {onRetry && <Button mt="$4" buttonText={t('components.homeSectionError.tryAgain')} onPress={onRetry} />}
      {belowMessageContent}
    </Column>
  );
};
