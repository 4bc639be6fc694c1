import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { HostInstance } from 'react-native';

import { focusBefore } from '@ui/keyboard/keepFocus';
import { Spinner } from '@ui/primitives/Spinner';

import { Button, type ButtonProps } from './Button';

interface LoadMoreButtonProps extends ButtonProps {
  /** The next page is loading. */
  isLoading?: boolean;
}

/** Shown below a list that has more pages. */
export const LoadMoreButton = ({
  isLoading = false,
  buttonText,
  disabled = false,
  icon,
  variant = 'secondary',
  testID = 'load-more-button',
  ...props
}: LoadMoreButtonProps) => {
  const { t } = useTranslation();
  const button = useRef<HostInstance>(null);
  // The next rows push the button down. With the focus on the control before it, the Tab key leads to them.
  useEffect(() => {
    if (isLoading) focusBefore(button.current);
  }, [isLoading]);
  return (
    <Button
      ref={button}
      alignSelf="center"
      my={20}
      px={21}
      {...props}
      variant={variant}
      testID={testID}
      disabled={disabled || isLoading}
      aria-busy={isLoading}
      buttonText={buttonText || t('components.loadMoreButton.label')}
      icon={isLoading ? <Spinner size="small" testID={`${testID}-spinner`} /> : icon}
    />
  );
};
