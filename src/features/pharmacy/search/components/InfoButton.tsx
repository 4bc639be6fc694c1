import { IconButton } from '@ui/components/IconButton';
import { InfoIcon } from '@ui/icons/InfoIcon';

/** Follows a title. The touch target extends beyond the icon without affecting layout. */
export const InfoButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <IconButton
    variant="tertiary"
    testID="info-button"
    aria-label={label}
    width={44}
    height={44}
    my={-10}
    icon={<InfoIcon width={20} height={20} />}
    onPress={onPress}
  />
);
