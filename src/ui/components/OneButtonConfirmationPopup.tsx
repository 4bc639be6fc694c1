import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { CloseIcon } from '@ui/icons/CloseIcon';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { ConfirmationPicture } from '@ui/pictures/ConfirmationPicture';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { Button } from './Button';

interface OneButtonConfirmationPopupProps {
  title?: string;
  message?: string;
  iconLightMode?: ReactNode;
  iconDarkMode?: ReactNode;
  buttonTitle?: string;
  isVisible?: boolean;
  onClose?: () => void;
  onButtonPress?: () => void;
  testID?: string;
}

const text: ParagraphProps = { color: '$activePagination', textAlign: 'center', mx: 20 };

/** A popup with an image, a message and a single button. */
export const OneButtonConfirmationPopup = ({
  title,
  message,
  iconLightMode = <ConfirmationPicture />,
  iconDarkMode = <ConfirmationPicture />,
  buttonTitle,
  isVisible = false,
  onClose,
  onButtonPress,
  testID = 'one-buttom-confirmation-model',
}: OneButtonConfirmationPopupProps) => {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  return (
    <Overlay isVisible={isVisible} aria-label={title} onClose={onClose} testID={testID}>
      <OverlayCard width={560} borderRadius={10}>
        <Column gap={20} alignItems="center">
          <Row alignSelf="stretch" justifyContent="flex-end" pt={20} pr={20}>
            <Pressable
              testID="one-confirmation-close-btn"
              aria-label={t('controls.close')}
              onPress={onClose}
              p={10}
              m={-10}
              zIndex={1}
            >
              <CloseIcon color="$color" />
            </Pressable>
          </Row>
          <Column mt={-40} testID="one-confirmation-image">
            {isDark ? iconDarkMode : iconLightMode}
          </Column>
          <Paragraph {...text} fontWeight="700">
            {title}
          </Paragraph>
          <Paragraph {...text}>{message}</Paragraph>
          <Button
            testID="one-confirmation-success-btn"
            width={300}
            maxWidth="90%"
            height={50}
            mb={20}
            buttonText={buttonTitle}
            onPress={onButtonPress}
          />
        </Column>
      </OverlayCard>
    </Overlay>
  );
};
