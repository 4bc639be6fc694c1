import { useTranslation } from 'react-i18next';

import { SpreadRow } from '@ui/components/SpreadRow';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { TestResult } from '../types';

export function TestResultDetailsCard({ testClass, testName, units, testResult }: TestResult) {
  const { t } = useTranslation();
  const field = (label: string, value: string | undefined, id: string, textAlign?: 'right') => (
    <Column {...(textAlign ? { ml: 'auto' } : { flexShrink: 1 })}>
      <Paragraph
        size="$2"
        color="$textGrayColor"
        textAlign={textAlign}
        testID={`test-result-detail-card-${id}-title`}
      >
        {label}
      </Paragraph>
      <Paragraph textAlign={textAlign}>{value || t('global.unavailable')}</Paragraph>
    </Column>
  );
  return (
    <>
      <SpreadRow alignItems="flex-start">
        <Paragraph fontWeight="700" flexShrink={1} minWidth={0}>
          {testName || t('global.unavailable')}
        </Paragraph>
        {field(t('screens.healthHistoryTestResults.testResultcard.unitTitle'), units, 'unit', 'right')}
      </SpreadRow>
      {field(t('screens.healthHistoryTestResults.testResultcard.testClassTitle'), testClass, 'test-class')}
      {testResult ? (
        <>
          <Column width={64}>
            <Separator />
          </Column>
          {field(t('screens.healthHistoryTestResults.testResultcard.resultTitle'), testResult, 'result')}
        </>
      ) : null}
    </>
  );
}
