import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { ProgramSummary } from '../components/ProgramSummary';
import { ACCESS_HOPE_STATUS } from '../types';
import { useHandleCoverageDetailScreenFocus } from '../useCoverageDetail';

const Topic = ({ heading, text }: { heading: string; text: string }) => (
  <Column gap={6} mb={12}>
    <Heading>{heading}</Heading>
    <Paragraph>{text}</Paragraph>
  </Column>
);

export function AccessHopeProgram({ route }: ScreenProps<'AccessHopeProgram'>) {
  const { t } = useTranslation();
  const { policyId, uiCoverageId } = route.params;
  const { data } = useHandleCoverageDetailScreenFocus({ policyId, uiCoverageId });
  return (
    <ProgramSummary
      title={t('screens.accessHope.title')}
      doneText={t('screens.accessHope.done')}
      doneTestID="access-hope-done"
    >
      <Topic heading={t('screens.accessHope.heading')} text={`${t('screens.accessHope.subheading')}:`} />
      <Topic heading={t('screens.accessHope.heading2')} text={t('screens.accessHope.subheading2')} />
      {data?.programs?.accessHope === ACCESS_HOPE_STATUS.EXPANDED && (
        <Topic heading={t('screens.accessHope.heading3')} text={t('screens.accessHope.subheading3')} />
      )}
      <Paragraph size="$3" fontWeight="700">
        {t('screens.accessHope.helpText')}
      </Paragraph>
    </ProgramSummary>
  );
}
