import { useTranslation } from 'react-i18next';

import { RefreshIcon } from '@ui/icons/RefreshIcon';
import { Spinner } from '@ui/primitives/Spinner';

import { IconButton } from './IconButton';
import type { RefreshProps } from './refresh';

const RefreshButton = ({ refreshing, onRefresh }: RefreshProps) => {
  const { t } = useTranslation();
  return (
    <IconButton
      variant="tertiary"
      aria-label={t('controls.refresh')}
      aria-busy={refreshing}
      testID="refresh-button"
      width={35}
      height={44}
      icon={refreshing ? <Spinner /> : <RefreshIcon size={22} />}
      onPress={refreshing ? undefined : onRefresh}
    />
  );
};

export const refreshControl = (_props: RefreshProps): React.ReactElement | undefined => undefined;

export const refreshButton = (props: RefreshProps) => <RefreshButton {...props} />;
