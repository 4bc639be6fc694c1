import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { combineStrings } from '@core/utils/text';
import { Subheading } from '@ui/components/Subheading';
import { PlusIcon } from '@ui/icons/PlusIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { ProviderLocation } from '../types';

import { Directions } from './Directions';

interface SectionProps {
  location: ProviderLocation;
  translationKey: 'pcpSearchResultDetails' | 'medicalGroupSearchResultDetails';
}

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Column mx={20} mt={20} pt={20} gap={8} borderTopWidth={1} borderColor="$cardBorderColor">
    <Heading fontSize={18} lineHeight={24}>
      {title}
    </Heading>
    {children}
  </Column>
);

const AffiliationHeading = ({ children }: PropsWithChildren) => (
  <Subheading level={3} mt={4}>
    {children}
  </Subheading>
);

export function ProviderSpecialtiesSection({ location, translationKey }: SectionProps) {
  const { t } = useTranslation();
  const specialties = location.specialties.filter(Boolean);
  if (specialties.length === 0) return null;
  return (
    <Section title={t(`screens.${translationKey}.specialties`)}>
      {specialties.map((name, index) => (
        <Row key={index} alignItems="center" gap={8}>
          <PlusIcon size={14} />
          <Paragraph flexShrink={1}>{name}</Paragraph>
        </Row>
      ))}
    </Section>
  );
}

export function ProviderAffiliationsSection({ location, translationKey }: SectionProps) {
  const { t } = useTranslation();
  const { hospital, group } = location.affiliations;
  if (hospital.length === 0 && group.length === 0) return null;
  return (
    <Section title={t(`screens.${translationKey}.affiliations`)}>
      {hospital.length > 0 && (
        <AffiliationHeading>{t(`screens.${translationKey}.hospitals`)}</AffiliationHeading>
      )}
      {hospital.map(({ name, address }, index) => (
        <Column key={index}>
          <Paragraph>{name}</Paragraph>
          <Directions
            address={address}
            displayLeadingIcon
            size={14}
            analyticsDirectionVar={ANALYTICS_CALL_VARIANTS.PROVIDER}
          />
        </Column>
      ))}
      {group.length > 0 && (
        <AffiliationHeading>{t(`screens.${translationKey}.medicalGroup`)}</AffiliationHeading>
      )}
      {group.map(({ name }, index) => (
        <Paragraph key={index}>{name}</Paragraph>
      ))}
    </Section>
  );
}

export function ProviderAdditonalDetailsSection({ location, translationKey }: SectionProps) {
  const { t } = useTranslation();
  const networks = combineStrings(
    location.affiliations.limitedProviderNetwork.map(({ name }) => name),
    ', ',
  );
  if (!location.npi && !networks) return null;
  return (
    <Section title={t(`screens.${translationKey}.additionalProviderDetails`)}>
      {location.npi ? <Paragraph>{t(`screens.${translationKey}.npi`) + location.npi}</Paragraph> : null}
      {networks ? (
        <Paragraph>{t(`screens.${translationKey}.limitedProviderNetwork`) + networks}</Paragraph>
      ) : null}
    </Section>
  );
}
