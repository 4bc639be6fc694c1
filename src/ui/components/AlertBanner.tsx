import type { ReactNode } from 'react';

import { IconSquare, MessageRow } from './AlertRow';

const looks = {
  error: {
    background: '$toastErrorBackground',
    border: '$toastErrorBorderColor',
    color: '$toastErrorTextColor',
  },
  warning: {
    background: '$warningBackgroundColor',
    border: '$warningBorderColor',
    color: '$warningTextColor',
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

/** An inline alert shown within a screen's content. */
export const AlertBanner = ({
  variant = 'warning',
  message,
  icon,
  showCloseButton,
  onClose,
}: AlertBannerProps) => {
  const look: Look | undefined = looks[variant];
  if (!look) return null;
  return (
    <MessageRow
      {...look}
      text={message}
      icon={icon ? <IconSquare color={look.border}>{icon}</IconSquare> : undefined}
      showCloseButton={showCloseButton}
      onClosePress={onClose}
      closeTestID="alert-banner-close-btn"
    />
  );
};
