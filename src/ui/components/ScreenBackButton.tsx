import { useTranslation } from 'react-i18next';

import '@ui/controlTexts';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';

import { Button, type ButtonProps } from './Button';

/** The title bar's way back. The arrow stands a little further out, so that its line meets the margin. */
export const ScreenBackButton = (props: ButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button
      testID="navigate-back-btn"
      variant="tertiary"
      aria-label={t('controls.back')}
      icon={
        <Column ml={-10}>
          <ChevronIcon direction="left" size={30} />
        </Column>
      }
      {...props}
    />
  );
};
