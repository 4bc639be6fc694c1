import type { ReactNode } from 'react';

import { IconSquare, AlertLayout } from './AlertRow';

const variants = {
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

type Variant = (typeof variants)[keyof typeof variants];

interface AlertBannerProps {
  variant?: keyof typeof variants;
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
  const style: Variant | undefined = variants[variant];
  if (!style) return null;
  return (
    <AlertLayout
      {...style}
      text={message}
      icon={icon ? <IconSquare color={style.border}>{icon}</IconSquare> : undefined}
      showCloseButton={showCloseButton}
      onClosePress={onClose}
      closeTestID="alert-banner-close-btn"
    />
  );
};
