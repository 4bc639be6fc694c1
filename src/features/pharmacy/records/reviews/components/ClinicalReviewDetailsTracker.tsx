import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Card } from '@ui/components/Card';
import { PdfDocumentLink } from '@ui/components/PdfDocumentLink';
import { Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { clinicalReviewBadgeLabel } from '../reviewDetails';
import type { DocumentDetails, ReviewDetails } from '../types';

import { ClinicalReviewDetailsStatusBar } from './ClinicalReviewDetailsStatusBar';
import { ClinicalReviewEffectiveDates } from './ClinicalReviewEffectiveDates';

export interface TrackerProps {
  reviewDetails: ReviewDetails;
  caseOutcomeDescriptions: readonly string[];
  documentDetails: DocumentDetails | null;
  onDocumentDownload: (documentId: string) => void;
}

function DecisionDocument({ documentDetails, onDocumentDownload }: TrackerProps) {
  if (!documentDetails?.name || !documentDetails.id) return null;
  return (
    <Row>
      <PdfDocumentLink name={documentDetails.name} onPress={() => onDocumentDownload(documentDetails.id)} />
    </Row>
  );
}

/** Where the case stands and what was decided. Renders nothing for an unknown status. */
export function ClinicalReviewDetailsTracker(props: TrackerProps) {
  const { t } = useTranslation();
  const { status, submittedDate, turnAroundDate, caseOutcomeDate } = props.reviewDetails;
  const label = clinicalReviewBadgeLabel(status);
  if (label === 'fallback') return null;
  const description = () => t(`screens.clinicalReviewDetails.statusTracker.${label}.description`);

  const body = () => {
    if (label === 'submitted') {
      return (
        <>
          <Paragraph>{description()}</Paragraph>
          <ClinicalReviewDetailsStatusBar isSubmitted submittedDate={submittedDate} />
        </>
      );
    }
    if (label === 'inReview') {
      return (
        <>
          {/* The sentence ends with the date, so it needs one. */}
          {turnAroundDate ? (
            <Paragraph>{`${description()} ${formattedDate(turnAroundDate)}.`}</Paragraph>
          ) : null}
          <ClinicalReviewDetailsStatusBar isInReview {...{ submittedDate, turnAroundDate }} />
        </>
      );
    }
    const outcome = props.caseOutcomeDescriptions.at(0);
    const isDenied = label === 'denied' || (label === 'closed' && !!outcome);
    return (
      <>
        {isDenied ? (
          outcome && <Paragraph>{outcome}</Paragraph>
        ) : (
          <>
            <Paragraph>{description()}</Paragraph>
            <ClinicalReviewEffectiveDates clinicalReviewDetail={props.reviewDetails} />
          </>
        )}
        <DecisionDocument {...props} />
        <ClinicalReviewDetailsStatusBar
          isApproved={!isDenied}
          {...{ isDenied, submittedDate, caseOutcomeDate }}
        />
      </>
    );
  };

  return (
    <Card testID="clinical-review-tracker" containerStackProps={{ marginHorizontal: 0, paddingVertical: 20 }}>
      <Heading fontSize={18} lineHeight={24} mb={8}>
        {t(`screens.clinicalReviewDetails.statusTracker.${label}.heading`)}
      </Heading>
      {body()}
    </Card>
  );
}
