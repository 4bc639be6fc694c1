import { useTranslation } from 'react-i18next';

import { formatCityStateZip } from '@core/utils/location';
import { AlertBanner } from '@ui/components/AlertBanner';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

import { selectMemberAddress, useMemberContactPreferencesStore } from '../stores/changeStores';

/** Where the new ID card will be sent. */
export function MailingAddress({ name }: { name: string }) {
  const { t } = useTranslation();
  const state = useMemberContactPreferencesStore();
  const address = selectMemberAddress(state);

  if (!state.data && !state.error) {
    // The height of the address, so that the content below doesn't move when it arrives.
    return (
      <Column minHeight={72} justifyContent="center">
        <Spinner testID="member-address-loading" />
      </Column>
    );
  }
  if (!address?.streetAddress) {
    return (
      <AlertBanner
        message={t('screens.providerChangeReview.error')}
        icon={<AlertTriangleIcon size={16} color="$warningTextColor" />}
      />
    );
  }
  return (
    <Column>
      <Paragraph>{name}</Paragraph>
      <Paragraph>{address.streetAddress}</Paragraph>
      <Paragraph>{formatCityStateZip(address.city, address.state, address.zipCode)}</Paragraph>
    </Column>
  );
}
