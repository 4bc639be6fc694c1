import { useTranslation } from 'react-i18next';

import { ChevronIcon } from '@ui/icons/ChevronIcon';

import { Button, type ButtonProps } from './Button';

/**
 * The title bar's back button. Offset outwards so the arrow aligns with the screen margin while keeping a
 * large touch target.
 */
export const ScreenBackButton = (props: ButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button
      testID="navigate-back-btn"
      variant="tertiary"
      aria-label={t('controls.back')}
      width={44}
      ml={-10}
      justifyContent="flex-start"
      icon={<ChevronIcon direction="left" size={30} />}
      {...props}
    />
  );
};
