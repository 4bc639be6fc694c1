import { useTranslation } from 'react-i18next';

import { Card } from '@ui/components/Card';
import { Link } from '@ui/components/Link';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

export function PharmacyPrograms({ planState, onPress }: { planState: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Card testID="pharmacy-programs" containerStackProps={{ paddingVertical: 16, gap: 12, marginBottom: 16 }}>
      <Heading fontSize={16} lineHeight={24}>
        {t('screens.pharmacy.programs.title')}
      </Heading>
      <Paragraph size="$3">{t('screens.pharmacy.programs.description')}</Paragraph>
      <Paragraph size="$3">{t('screens.pharmacy.programs.description2', { planState })}</Paragraph>
      <Link underline externalLink onPress={onPress} testID="pharmacy-programs-hyperlink">
        {t('screens.pharmacy.programs.linkText')}
      </Link>
    </Card>
  );
}
