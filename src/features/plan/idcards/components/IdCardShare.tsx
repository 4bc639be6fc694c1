import { useTranslation } from 'react-i18next';

import { showActionSheet } from '@platform/actionSheet';
import { IconButton } from '@ui/components/IconButton';
import { PopUpMenu } from '@ui/components/PopUpMenu';
import { ShareIcon } from '@ui/icons/ShareIcon';
import { Column } from '@ui/primitives/Box';

import type { IdCardShareOption } from '../useIdCardShare';

const size = { width: 35, height: 44 };

interface IdCardShareProps {
  options: readonly IdCardShareOption[];
  /** Opens the action sheet, where the platform has one. */
  onIconPress: () => void;
}

/** The title bar's share control. If "Cancel" is the only option, it leaves its space empty. */
export function IdCardShare({ options, onIconPress }: IdCardShareProps) {
  const { t } = useTranslation();
  const control = { 'aria-label': t('controls.share'), testID: 'id-card-share' };
  if (options.length < 2) return <Column {...size} />;
  if (showActionSheet) {
    return (
      <IconButton {...control} {...size} variant="tertiary" icon={<ShareIcon />} onPress={onIconPress} />
    );
  }
  return (
    <PopUpMenu
      {...control}
      items={options}
      onChoose={(id) => options.find((option) => option.id === id)?.action()}
    >
      <Column {...size} alignItems="center" justifyContent="center">
        <ShareIcon />
      </Column>
    </PopUpMenu>
  );
}
