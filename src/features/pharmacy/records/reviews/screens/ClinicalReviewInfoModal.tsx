import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';
import { GlossaryCard } from '@ui/components/GlossaryCard';
import { InfoModalScreen } from '@ui/components/InfoModalScreen';
import { Link } from '@ui/components/Link';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** Explains clinical reviews and how to renew an approval. */
export function ClinicalReviewInfoModal() {
  const { t } = useTranslation();
  const title = t('screens.coverageRequirements.clinicalReview.title');
  const programsUrl = t('screens.clinicalReviewInfoModal.clinicalReviewRenewal.rxPrograms', {
    stateAbbr: useAppSelector(userPlanStateSelector).toLowerCase(),
    path: 'programs-other-members',
  });
  return (
    <InfoModalScreen screenTitle={title} doneLabel={t('screens.claimTerms.done')}>
      <Column px={20} pb={32}>
        <GlossaryCard
          term={title}
          definition={t('screens.clinicalReviewInfoModal.clinicalReview.definition')}
        />
        <GlossaryCard
          showSeparator={false}
          term={t('screens.clinicalReviewInfoModal.clinicalReviewRenewal.title')}
          definition={
            <Column gap={16}>
              <Paragraph>{t('screens.clinicalReviewInfoModal.clinicalReviewRenewal.definition')}</Paragraph>
              <Paragraph>
                {t('screens.clinicalReviewInfoModal.clinicalReviewRenewal.linkText')}{' '}
                <Link
                  inline
                  underline
                  externalLink
                  fontSize="$4"
                  onPress={() => void openWebPage(programsUrl)}
                >
                  rxPrograms
                </Link>
                .
              </Paragraph>
            </Column>
          }
        />
      </Column>
    </InfoModalScreen>
  );
}
