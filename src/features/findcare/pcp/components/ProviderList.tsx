import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { DoctorVisitsEmptyPicture } from '@ui/pictures/DoctorVisitsEmptyPicture';
import { Column } from '@ui/primitives/Box';

import { isInEffect, type getProviderData } from '../currentProviders';
import type { CurrentProvider } from '../types';

import { ProviderDetailsCard } from './ProviderDetailsCard';

type ProviderListProps = ReturnType<typeof getProviderData> & { resourceType: 'mg' | 'pcp' };

export const EmptyProviderListMessage = ({
  heading,
  description,
}: {
  heading: string;
  description: string;
}) => (
  <ErrorScreen
    image={<DoctorVisitsEmptyPicture />}
    imageBottomSpacing={20}
    heading={heading}
    text={description}
  />
);

export function ProviderList({
  providerData,
  pcpProviderCount,
  mgProviderCount,
  resourceType,
}: ProviderListProps) {
  const { t } = useTranslation();
  const key = resourceType === 'mg' ? 'medicalGroupDetails' : 'pcpDetails';

  if (providerData.length === 0) {
    return (
      <EmptyProviderListMessage
        heading={t(`screens.${key}.emptyProvidersListHeading`)}
        description={t(`screens.${key}.emptyProvidersListText`)}
      />
    );
  }

  /** A card has a heading only where it could be confused with another one. */
  function headingOf(provider: CurrentProvider) {
    const isPcp = provider.providerType === 'pcp';
    const heading = (context: string) => t(`screens.${key}.providerList.heading`, { context });
    if ((isPcp ? pcpProviderCount : mgProviderCount) > 1) {
      return isInEffect(provider)
        ? `${heading(isPcp ? 'currentPcp' : 'currentMG')}:`
        : `${heading(isPcp ? 'newPcp' : 'newMG')} ${formattedDate(provider.effectiveDate)}:`;
    }
    const showsBothKinds = resourceType === 'mg' && pcpProviderCount === 1 && mgProviderCount >= 1;
    return showsBothKinds ? `${heading(isPcp ? 'pcp' : 'medicalGroup')}:` : undefined;
  }

  return (
    <Column gap={24} py={20}>
      {providerData.map((provider, index) => (
        <ProviderDetailsCard key={index} {...provider} heading={headingOf(provider)} />
      ))}
    </Column>
  );
}
