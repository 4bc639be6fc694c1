import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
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
  const navigation = useAppNavigation();
  // The medical group's page opens with that definition.
  const definitions = terms.filter((term) => tKey === 'pcpDetails' || term !== 'medicalGroup');
  return (
    <BaseScreen
      isModal
      showBackButton={false}
      screenBackgroundColor="$cardBackground"
      screenTitle={
        tKey === 'pcpDetails' ? t('screens.pcpDetails.title') : t('screens.medicalGroupDetails.title')
      }
      headerLeft={{
        element: <ScreenButtonText title={t(`screens.${tKey}.done`)} testID="done-button" />,
        onPress: () => navigation.goBack(),
      }}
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
    </BaseScreen>
  );
}

export const MedicalGroupTerms = () => <ProviderTerms tKey="medicalGroupDetails" />;
export const PrimaryCareProviderTerms = () => <ProviderTerms tKey="pcpDetails" />;
