/*
 * Builds an information screen from two store values: the details of the current drug and the
 * user's plan state. The plan state picks the regional site address, which serves both as the
 * visible link text and as the page that the link opens. A fixed clinical review section comes
 * first, followed by one section for each review that reviewsFor derives from the details.
 */
import { useTranslation } from 'react-i18next';

import { regionSiteUrl } from '@core/config/region';
import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Link } from '@ui/components/Link';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { drugDetailsSelector } from '../../core/selectors/drugSearch';
import { reviewsFor } from '../drugs/coverage';

/** Explains what the doctor must request before the current drug is covered. */
export function DrugCoverageRequirements() {
  const { t } = useTranslation();
  // Without details only the frame with its title and done label is drawn, and reviewsFor is not
  // called. Each review value it returns is both the React key and a part of the translation keys,
  // so values must be unique and need a title and a description text.
  const details = useAppSelector(drugDetailsSelector);
  const site = regionSiteUrl(useAppSelector(userPlanStateSelector));

  return (
    <InfoModalScreen
      screenTitle={t('screens.coverageRequirements.title')}
      screenBackgroundColor="$cardBackground"
      doneLabel={t('screens.coverageRequirements.done')}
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
    </InfoModalScreen>
  );
}
