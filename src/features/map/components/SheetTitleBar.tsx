import { useTranslation } from 'react-i18next';

import { ScreenBackButton } from '@ui/components/ScreenBackButton';
import { ScreenTitleBar } from '@ui/components/ScreenTitleBar';
import { ChevronIcon } from '@ui/icons/ChevronIcon';

interface SheetTitleBarProps {
  title?: string;
  /** The back button points down to the map instead of back to the list. */
  pointsDown: boolean;
  onBackPress?: () => void;
  testID: string;
}

/** Replaces the drag handle of a sheet at full height. */
export function SheetTitleBar({ title, pointsDown, onBackPress, testID }: SheetTitleBarProps) {
  const { t } = useTranslation();
  const down = pointsDown && {
    'aria-label': t('controls.close'),
    icon: <ChevronIcon direction="down" size={30} testID={`${testID}-down-icon`} />,
  };
  return (
    <ScreenTitleBar
      title={title}
      pt={10}
      leftAction={<ScreenBackButton testID={`${testID}-back-button`} onPress={onBackPress} {...down} />}
    />
  );
}
