import { useTranslation } from 'react-i18next';

import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { ProgramSummary } from '../components/ProgramSummary';

export function KeswinProgram() {
  const { t } = useTranslation();
  const paragraphs = t('screens.keswin.text', { returnObjects: true }) as string[];
  return (
    <ProgramSummary
      title={t('screens.keswin.title')}
      doneText={t('screens.keswin.done')}
      doneTestID="keswin-done"
    >
      <Heading>{t('screens.keswin.heading')}</Heading>
      {paragraphs.map((paragraph) => (
        <Paragraph key={paragraph}>{paragraph}</Paragraph>
      ))}
      <Paragraph size="$3" fontWeight="700" color="$buttonColor" mt={12}>
        {t('screens.keswin.helpText')}
      </Paragraph>
    </ProgramSummary>
  );
}
