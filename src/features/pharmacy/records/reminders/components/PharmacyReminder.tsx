import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';

import { trackDialogImpressionEvent } from '@core/analytics/analytics';
import { ANALYTICS_REMINDERS_TYPES } from '@core/analytics/analyticsTables';
import { formattedDate } from '@core/utils/dates';
import { SwipeableRow, type SwipeAction } from '@ui/components/SwipeableRow';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { TrashIcon } from '@ui/icons/TrashIcon';
import { Pressable } from '@ui/primitives/Pressable';
import { themedStyles } from '@ui/theme/themedStyles';

import { rxStatusTranslationKeys } from '../../../core/constants';
import { isSnoozed } from '../../../core/transforms/reminders';
import type { MedicationReminder } from '../../../core/types/cabinet';

import { SnoozeIcon } from './SnoozeIcon';

interface PharmacyReminderProps {
  reminder: MedicationReminder;
  onPress: () => void;
  onSnooze: (reminder: MedicationReminder) => void;
  onDismiss: (reminder: MedicationReminder) => void;
}

const { CONFIRM, DELETE, SNOOZE } = ANALYTICS_REMINDERS_TYPES;

const useStyles = themedStyles({
  // Opaque, so that the actions don't show through a pressed row.
  background: { bg: '$cardBackground', borderBottomWidth: 1, borderColor: '$cardBorderColor' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, px: 20, py: 14, outlineOffset: -2 },
  texts: { flex: 1, gap: 2 },
  snoozed: { flexDirection: 'row', alignItems: 'center', gap: 6, mb: 2 },
  snoozedUntil: { size: '$3', color: '$color', fontWeight: '700', flexShrink: 1 },
  name: { fontSize: 18, lineHeight: 26, color: '$color', fontWeight: '700' },
  detail: { size: '$3', color: '$color' },
});

export function PharmacyReminder({ reminder, onPress, onSnooze, onDismiss }: PharmacyReminderProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const snoozed = isSnoozed(reminder);
  const typeKey = rxStatusTranslationKeys[reminder.type.toUpperCase()];
  // White would be unreadable on the light gray of the inert action.
  const snoozeColor = snoozed ? '$color' : '$actionColorText';

  const snooze: SwipeAction = {
    label: t('screens.pharmacyReminders.snooze'),
    icon: <SnoozeIcon color={snoozeColor} />,
    textColor: snoozeColor,
    backgroundColor: snoozed ? '$snoozedReminderBackground' : '$buttonColor',
    keepOpen: snoozed,
    onPress: () => {
      if (!snoozed) onSnooze(reminder);
      trackDialogImpressionEvent(SNOOZE, CONFIRM);
    },
  };
  const dismiss: SwipeAction = {
    label: t('screens.pharmacyReminders.delete'),
    icon: <TrashIcon color="$actionColorText" />,
    backgroundColor: '$dismissReminderBackground',
    onPress: () => {
      onDismiss(reminder);
      trackDialogImpressionEvent(DELETE, CONFIRM);
    },
  };

  return (
    <SwipeableRow testID="pharmacy-reminder" leftAction={snooze} rightAction={dismiss}>
      {(rowProps) => (
        <View style={styles.background}>
          <Pressable {...rowProps} style={styles.row} onPress={onPress}>
            <View style={styles.texts}>
              {snoozed && (
                <View style={styles.snoozed}>
                  <SnoozeIcon size={20} />
                  <Text style={styles.snoozedUntil}>
                    {`${t('screens.pharmacyReminders.snoozedUntil')} ${formattedDate(reminder.triggerDate) ?? ''}`}
                  </Text>
                </View>
              )}
              <Text style={styles.detail}>{reminder.memberName}</Text>
              <Text style={styles.name}>
                {reminder.medicineName || t('screens.pharmacyRx.prescriptionNotAvailable')}
              </Text>
              <Text style={styles.detail}>{typeKey ? t(`components.badge.${typeKey}`) : reminder.type}</Text>
            </View>
            <ChevronIcon />
          </Pressable>
        </View>
      )}
    </SwipeableRow>
  );
}
