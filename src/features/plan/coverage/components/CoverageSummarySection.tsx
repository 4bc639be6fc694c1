import { useTranslation } from 'react-i18next';

import { COVERAGE_TYPE } from '@core/plan/coverageType';
import { formattedDate } from '@core/utils/dates';
import { RowHalf } from '@ui/components/RowHalf';
import { CoverageTypeIcon } from '@ui/icons/CoverageTypeIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { UICoverageSummary } from '../types';

export const CoverageSummaryBlock = ({ label, value }: { label: string; value?: string | null }) => (
  <RowHalf accessible>
    <Paragraph size="$3">{label}</Paragraph>
    <Paragraph fontWeight="700">{value}</Paragraph>
  </RowHalf>
);

const line = { flexWrap: 'wrap', columnGap: 8, rowGap: 16 } as const;

/** The plan's name, and the numbers that a provider or pharmacist asks for. */
export function CoverageSummarySection({ coverageSummary }: { coverageSummary: UICoverageSummary }) {
  const { t } = useTranslation();
  const { coverageType, planName, planType, effectiveDate, idNumber, groupNumber, rxBIN, rxPCN } =
    coverageSummary;
  const unavailable = t('screens.coverageDetail.unavailable');
  const [firstNumber, secondNumber] =
    coverageType === COVERAGE_TYPE.PRESCRIPTION_DRUG
      ? [
          { label: t('screens.coverageDetail.rxBIN'), value: rxBIN || unavailable },
          { label: t('screens.coverageDetail.rxPCN'), value: rxPCN || unavailable },
        ]
      : [
          { label: t('screens.coverageDetail.idNumber'), value: idNumber },
          { label: t('screens.coverageDetail.groupNumber'), value: groupNumber },
        ];

  return (
    <>
      <Row alignItems="center" gap={8} px={16} pt={24} pb={16}>
        <CoverageTypeIcon coverageType={coverageType} />
        {planName ? (
          <Heading size="$3" flex={1}>
            {planName}
          </Heading>
        ) : null}
      </Row>
      <Column
        p={16}
        gap={16}
        bg="$cardBackground"
        borderColor="$cardBorderColor"
        borderTopWidth={1}
        borderBottomWidth={1}
      >
        <Row {...line}>
          <CoverageSummaryBlock label={t('screens.coverageDetail.planType')} value={planType} />
          <CoverageSummaryBlock {...firstNumber} />
        </Row>
        <Row {...line}>
          <CoverageSummaryBlock
            label={t('screens.coverageDetail.effectiveDate')}
            value={formattedDate(effectiveDate) ?? unavailable}
          />
          <CoverageSummaryBlock {...secondNumber} />
        </Row>
      </Column>
    </>
  );
}
