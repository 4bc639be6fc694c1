import { useTranslation } from 'react-i18next';

import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import CheckableItem from '../components/CheckableItem';
import type { NotificationPreference } from '../preferences/types';

interface PlanNotificationOptionsProps {
  title: string;
  description: string;
  preferenceType: NotificationPreference;
  onPress: (channel: keyof NotificationPreference) => void;
  testID: string;
}

const channels = [
  { channel: 'email', label: 'screens.planNotifications.emailNotification' },
  { channel: 'text', label: 'screens.planNotifications.textMessage' },
] as const;

export function PlanNotificationOptions({
  title,
  description,
  preferenceType,
  onPress,
  testID,
}: PlanNotificationOptionsProps) {
  const { t } = useTranslation();
  return (
    <Column role="group" aria-label={title} testID={testID} mb={12} bg="$cardBackground">
      <Column gap={4} px={20} py={14} borderTopWidth={1} borderBottomWidth={1} borderColor="$cardBorderColor">
        <Subheading level={3}>{title}</Subheading>
        <Paragraph size="$3">{description}</Paragraph>
      </Column>
      {channels.map(({ channel, label }) => (
        <CheckableItem
          key={channel}
          isDividerEnabled
          text={t(label)}
          selected={channel}
          isChecked={preferenceType[channel]}
          onPress={onPress}
          testID={`${testID}-${channel}`}
        />
      ))}
    </Column>
  );
}
