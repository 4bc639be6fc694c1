import { useTranslation } from 'react-i18next';

import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export function MailOptionsDescription() {
  const { t } = useTranslation();
  return (
    <Column gap={8} px={20} pt={12} pb={24}>
      <Subheading>{t('screens.planNotifications.footer.title')}</Subheading>
      <Paragraph size="$3">{t('screens.planNotifications.footer.description')}</Paragraph>
      <Paragraph size="$2">{t('screens.planNotifications.footer.note')}</Paragraph>
    </Column>
  );
}
