import { useTranslation } from 'react-i18next';

import { Switch } from '@ui/components/Switch';
import { LeafIcon } from '@ui/icons/LeafIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface PaperlessNotificationsToggleProps {
  isToggleEnabled: boolean;
  handleToggle: (isOn: boolean) => void;
}

export function PaperlessNotificationsToggle({
  isToggleEnabled,
  handleToggle,
}: PaperlessNotificationsToggleProps) {
  const { t } = useTranslation();
  const label = t('screens.planNotifications.optIn');
  return (
    <Row
      alignItems="center"
      gap={12}
      px={20}
      py={14}
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <LeafIcon color="$iconCheckedCircleColor" />
      <Paragraph flex={1}>{label}</Paragraph>
      <Switch aria-label={label} checked={isToggleEnabled} onCheckedChange={handleToggle} />
    </Row>
  );
}
