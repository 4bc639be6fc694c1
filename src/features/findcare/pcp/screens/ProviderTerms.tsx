import { useTranslation } from 'react-i18next';

import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { DetailsKey } from '../modes';

const terms = [
  'specialties',
  'hospitalAffiliations',
  'medicalGroup',
  'nationalProviderIdentifier',
  'limitedProviderNetwork',
] as const;

function ProviderTerms({ tKey }: { tKey: DetailsKey }) {
  const { t } = useTranslation();
  // The medical group's page opens with that definition.
  const definitions = terms.filter((term) => tKey === 'pcpDetails' || term !== 'medicalGroup');
  return (
    <InfoModalScreen
      screenBackgroundColor="$cardBackground"
      screenTitle={
        tKey === 'pcpDetails' ? t('screens.pcpDetails.title') : t('screens.medicalGroupDetails.title')
      }
      doneLabel={t(`screens.${tKey}.done`)}
    >
      <Column p={20} gap={16}>
        <Heading fontSize={18} lineHeight={24}>
          {t(`screens.${tKey}.infoSheet.title`)}
        </Heading>
        <Paragraph>{t(`screens.${tKey}.infoSheet.description`)}</Paragraph>
        <Heading fontSize={18} lineHeight={24} mt={8}>
          {t(`screens.${tKey}.infoSheet.definitionOfTerms`)}
        </Heading>
        {definitions.map((term) => (
          <Paragraph key={term}>{t(`screens.${tKey}.infoSheet.${term}`)}</Paragraph>
        ))}
      </Column>
    </InfoModalScreen>
  );
}

export const MedicalGroupTerms = () => <ProviderTerms tKey="medicalGroupDetails" />;
export const PrimaryCareProviderTerms = () => <ProviderTerms tKey="pcpDetails" />;
