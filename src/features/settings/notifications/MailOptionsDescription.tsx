import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { GroupTitle } from '../components/GroupTitle';

export function MailOptionsDescription() {
  const { t } = useTranslation();
  return (
    <Column gap={8} px={20} pt={12} pb={24}>
      <GroupTitle>{t('screens.planNotifications.footer.title')}</GroupTitle>
      <Paragraph size="$3">{t('screens.planNotifications.footer.description')}</Paragraph>
      <Paragraph size="$2">{t('screens.planNotifications.footer.note')}</Paragraph>
    </Column>
  );
}
