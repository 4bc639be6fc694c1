import { useTranslation } from 'react-i18next';

import { lineIcon } from '@ui/icons/lineIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

const UmbrellaIcon = lineIcon(
  'M12 2v1.5M2.5 12.5a9.5 9 0 0 1 19 0a4.2 4.2 0 0 0-6 0a5.6 5.6 0 0 0-7 0a4.2 4.2 0 0 0-6 0zM8.5 12.5c0-4 1.2-7 3.5-9c2.3 2 3.5 5 3.5 9M12 11.3v8.2a2.25 2.25 0 0 1-4.5 0',
);

export function NoHighlightsAvailable() {
  const { t } = useTranslation();
  return (
    <Column alignItems="center" mt={48} px={24} gap={8}>
      <UmbrellaIcon size={96} strokeWidth={4} color="$umbrellaIconColor" />
      <Heading textAlign="center" mt={8}>
        {t('screens.coverageDetail.highlightsEmpty.title')}
      </Heading>
      <Paragraph textAlign="center">{t('screens.coverageDetail.highlightsEmpty.body')}</Paragraph>
    </Column>
  );
}
