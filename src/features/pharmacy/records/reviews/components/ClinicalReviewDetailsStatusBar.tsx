import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { CircleIcon } from '@ui/icons/CircleIcon';
import { CloseCircleIcon } from '@ui/icons/CloseCircleIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

const iconSize = 24;
const icons = {
  done: <CheckCircleIcon testID="stage-done" color="$iconCheckedCircleColor" strokeWidth={2} />,
  denied: <CloseCircleIcon testID="stage-denied" color="$red3" strokeWidth={2} />,
  pending: <CircleIcon testID="stage-pending" color="$textGrayColor" />,
};

const filledShares = { inactive: '0%', inProgress: '50%', active: '100%' } as const;

export const ProgressLine = ({ state }: { state: keyof typeof filledShares }) => (
  <Column
    flexGrow={1}
    width={3}
    minHeight={28}
    my={2}
    borderRadius={2}
    overflow="hidden"
    bg="$switchUncheckedColor"
  >
    <Column
      position="absolute"
      width="100%"
      height={filledShares[state]}
      bg="$progressLineActiveBackgroundColor"
    />
  </Column>
);

interface StageProps {
  title: string;
  state: keyof typeof icons;
  /** The line down to the next stage. */
  connector?: keyof typeof filledShares;
  children?: ReactNode;
}

const Stage = ({ title, state, connector, children }: StageProps) => (
  <Row role="listitem" gap={12}>
    <Column width={iconSize} alignItems="center">
      {icons[state]}
      {connector && <ProgressLine state={connector} />}
    </Column>
    <Column flex={1} pb={connector ? 16 : 0}>
      <Paragraph
        fontWeight={state === 'pending' ? '400' : '700'}
        color={state === 'pending' ? '$textGrayColor' : '$color'}
      >
        {title}
      </Paragraph>
      {children}
    </Column>
  </Row>
);

function DatedLine({ label, date, isEstimate }: { label: string; date?: string; isEstimate?: boolean }) {
  if (!date) return null;
  return (
    <Paragraph size="$3" color={isEstimate ? '$textGrayColor' : '$color'}>
      {`${label} ${formattedDate(date)}`}
    </Paragraph>
  );
}

interface StatusBarProps {
  submittedDate?: string;
  turnAroundDate?: string;
  caseOutcomeDate?: string;
  isSubmitted?: boolean;
  isInReview?: boolean;
  isApproved?: boolean;
  isDenied?: boolean;
}

/** Submitted, in review, decision: where the case stands. */
export function ClinicalReviewDetailsStatusBar(props: StatusBarProps) {
  const { submittedDate, turnAroundDate, caseOutcomeDate, isSubmitted, isInReview, isApproved, isDenied } =
    props;
  const { t } = useTranslation();
  const isDecided = isApproved || isDenied;
  return (
    <Column role="list" mt={20}>
      <Stage
        title={t('screens.clinicalReviewDetails.statusBar.submitted.heading')}
        state="done"
        connector={isSubmitted ? 'inProgress' : 'active'}
      >
        <DatedLine
          label={t('screens.clinicalReviewDetails.statusBar.submitted.subheading1')}
          date={submittedDate}
        />
      </Stage>
      <Stage
        title={t('screens.clinicalReviewDetails.statusBar.inReview.heading')}
        state={isSubmitted ? 'pending' : 'done'}
        connector={isDecided ? 'active' : isInReview ? 'inProgress' : 'inactive'}
      >
        {isSubmitted && (
          <Paragraph size="$3" color="$textGrayColor">
            {t('screens.clinicalReviewDetails.statusBar.inReview.subheading1')}
          </Paragraph>
        )}
        {isDecided && (
          <Paragraph size="$3">{t('screens.clinicalReviewDetails.statusBar.inReview.subheading2')}</Paragraph>
        )}
      </Stage>
      <Stage
        title={t('screens.clinicalReviewDetails.statusBar.decision.heading')}
        state={isDenied ? 'denied' : isApproved ? 'done' : 'pending'}
      >
        <DatedLine
          label={t('screens.clinicalReviewDetails.statusBar.decision.subheading1')}
          date={caseOutcomeDate}
        />
        <DatedLine
          label={t('screens.clinicalReviewDetails.statusBar.decision.subheading2')}
          date={turnAroundDate}
          isEstimate
        />
      </Stage>
    </Column>
  );
}
