import { useTranslation } from 'react-i18next';

import { openWebPage } from '@core/config/deviceLinks';
import { regionSiteUrl } from '@core/config/region';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Link } from '@ui/components/Link';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { drugDetailsSelector } from '../../core/selectors/drugSearch';
import { reviewsFor } from '../drugs/coverage';

/** Explains what the doctor must request before the current drug is covered. */
export function DrugCoverageRequirements({ navigation }: ScreenProps<'DrugCoverageRequirements'>) {
  const { t } = useTranslation();
  const details = useAppSelector(drugDetailsSelector);
  const site = regionSiteUrl(useAppSelector(userPlanStateSelector));

  return (
    <BaseScreen
      isModal
      screenTitle={t('screens.coverageRequirements.title')}
      screenBackgroundColor="$cardBackground"
      headerLeft={{
        element: <ScreenButtonText title={t('screens.coverageRequirements.done')} />,
        onPress: () => navigation.goBack(),
      }}
    >
      {details ? (
        <Column p={20} gap={24}>
          <Column gap={8}>
            <Heading>{t('screens.coverageRequirements.clinicalReview.title')}</Heading>
            <Paragraph>
              {t('screens.coverageRequirements.clinicalReview.description')}
              <Link inline underline externalLink fontSize="$4" onPress={() => void openWebPage(site)}>
                {`${site}.`}
              </Link>
            </Paragraph>
            <Paragraph mt={8}>{t('screens.coverageRequirements.clinicalReview.footnote')}</Paragraph>
          </Column>
          {reviewsFor(details).map((review) => (
            <Column key={review} gap={8}>
              <Heading>{t(`screens.coverageRequirements.${review}.title`)}</Heading>
              <Paragraph>{t(`screens.coverageRequirements.${review}.description`)}</Paragraph>
            </Column>
          ))}
        </Column>
      ) : null}
    </BaseScreen>
  );
}
