import type { ReactNode } from 'react';

import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { AlertCloseButton } from './AlertRow';

const looks = {
  error: {
    background: '$toastErrorBackground',
    border: '$toastErrorBorderColor',
    text: '$toastErrorTextColor',
  },
  warning: {
    background: '$warningBackgroundColor',
    border: '$warningBorderColor',
    text: '$warningTextColor',
  },
} as const;

type Look = (typeof looks)[keyof typeof looks];

interface AlertBannerProps {
  variant?: keyof typeof looks;
  message?: string;
  icon?: ReactNode;
  showCloseButton?: boolean;
  onClose?: () => void;
}

/** A message that stands among a screen's content. */
export const AlertBanner = ({
  variant = 'warning',
  message,
  icon,
  showCloseButton = false,
  onClose,
}: AlertBannerProps) => {
  const look: Look | undefined = looks[variant];
  if (!look) return null;
  return (
    <Row
      role="alert"
      alignItems="flex-start"
      gap={8}
      p={12}
      borderRadius={8}
      borderWidth={1}
      bg={look.background}
      borderColor={look.border}
    >
      {icon ? (
        <Column height={22} borderRadius={8} alignItems="center" justifyContent="center" bg={look.border}>
          {icon}
        </Column>
      ) : null}
      <Paragraph size="$4" color={look.text} flex={1}>
        {message}
      </Paragraph>
      {showCloseButton ? (
        <AlertCloseButton color="$gray5" testID="alert-banner-close-btn" onPress={onClose} />
      ) : null}
    </Row>
  );
};
