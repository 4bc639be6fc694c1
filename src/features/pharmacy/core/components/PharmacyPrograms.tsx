import { useTranslation } from 'react-i18next';

import { Card } from '@ui/components/Card';
import { Link } from '@ui/components/Link';
import { Subheading } from '@ui/components/Subheading';
import { Paragraph } from '@ui/primitives/Paragraph';

export function PharmacyPrograms({ planState, onPress }: { planState: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Card testID="pharmacy-programs" containerStackProps={{ paddingVertical: 16, gap: 12, marginBottom: 16 }}>
      <Subheading>{t('screens.pharmacy.programs.title')}</Subheading>
      <Paragraph size="$3">{t('screens.pharmacy.programs.description')}</Paragraph>
      <Paragraph size="$3">{t('screens.pharmacy.programs.description2', { planState })}</Paragraph>
      <Link underline externalLink onPress={onPress} testID="pharmacy-programs-hyperlink">
        {t('screens.pharmacy.programs.linkText')}
      </Link>
    </Card>
  );
}
