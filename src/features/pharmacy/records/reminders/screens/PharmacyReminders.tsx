import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { LongList } from '@ui/components/LongList';
import { maxBarTextScale } from '@ui/components/ScreenTitleBar';
import { Switch } from '@ui/components/Switch';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PHARMACY_REMINDER_ACTIONS } from '../../../core/constants';
import {
  medicineCabinetRemindersErrorSelector,
  medicineCabinetRemindersLoadingSelector,
  processedMedicineCabinetActiveRemindersSelector,
  processedMedicineCabinetRemindersSelector,
  showSnoozedRemindersSelector,
} from '../../../core/selectors/reminders';
import { fetchMedicationReminders, toggleShowSnoozedReminders } from '../../../core/slice';
import type { MedicationReminder } from '../../../core/types/cabinet';
import { PHARMACY_ROUTE_NAMES } from '../../../routes';
import { PharmacyReminder } from '../components/PharmacyReminder';
import { PharmacyRemindersEmpty } from '../components/PharmacyRemindersEmpty';
import { ReminderUpdateAlerts } from '../components/ReminderUpdateAlerts';
import { useReminderPrompt } from '../useReminderPrompt';

/** The list has one reminder per prescription. */
const keyOf = ({ medicineClaimId }: MedicationReminder) => String(medicineClaimId);

function ShowSnoozedSwitch({ isOn }: { isOn: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const label = t('screens.pharmacyReminders.showSnoozedReminders.heading');
  return (
    <Row alignItems="center" gap={16} px={20} pb={12} borderBottomWidth={1} borderColor="$cardBorderColor">
      <Column flex={1}>
        <Paragraph fontWeight="700" maxFontSizeMultiplier={maxBarTextScale}>
          {label}
        </Paragraph>
        <Paragraph size="$3" maxFontSizeMultiplier={maxBarTextScale}>
          {t('screens.pharmacyReminders.showSnoozedReminders.subheading')}
        </Paragraph>
      </Column>
      <Switch
        aria-label={label}
        checked={isOn}
        onCheckedChange={(showSnoozedReminders) =>
          dispatch(toggleShowSnoozedReminders({ showSnoozedReminders }))
        }
      />
    </Row>
  );
}

/** Prescriptions that need action. A row is swiped to snooze or delete it. */
export function PharmacyReminders({ navigation }: ScreenProps<'PharmacyReminders'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const all = useAppSelector(processedMedicineCabinetRemindersSelector);
  const active = useAppSelector(processedMedicineCabinetActiveRemindersSelector);
  const showSnoozed = useAppSelector(showSnoozedRemindersSelector);
  const isLoading = useAppSelector(medicineCabinetRemindersLoadingSelector);
  const hasError = useAppSelector(medicineCabinetRemindersErrorSelector);
  const { ask, dialog } = useReminderPrompt();
  const shown = showSnoozed ? all : active;
  const hasList = !hasError && !isLoading && shown.length > 0;

  const renderReminder = useCallback(
    ({ item }: { item: MedicationReminder }) => (
      <PharmacyReminder
        // The native list recycles rows, and a recycled row must not stay swiped open.
        key={keyOf(item)}
        reminder={item}
        onSnooze={(reminder) => ask(PHARMACY_REMINDER_ACTIONS.SNOOZE, reminder)}
        onDismiss={(reminder) => ask(PHARMACY_REMINDER_ACTIONS.DISMISS, reminder)}
        onPress={() =>
          navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RX_DETAILS, {
            medicationInfo: { drugName: item.medicineName, member: item.memberName, pharmacyNpi: '' },
            urls: { drugInfo: item._links.drugInfo, medicationDetails: item._links.medicationDetails },
          })
        }
      />
    ),
    [ask, navigation],
  );

  const content = () => {
    if (hasList)
      return (
        <LongList testID="reminders-list" data={shown} keyExtractor={keyOf} renderItem={renderReminder} />
      );
    if (isLoading) return <LoadingScreen />;
    if (!hasError) return <PharmacyRemindersEmpty showActiveHeading={all.length > 0} />;
    return (
      <ErrorScreen
        heading={t('screens.pharmacyReminders.error.heading')}
        text={t('screens.pharmacyReminders.error.text')}
        onRetry={() => dispatch(fetchMedicationReminders())}
      />
    );
  };

  return (
    <BaseScreen
      screenTitle={t('screens.pharmacyReminders.title')}
      embedInScrollView={!hasList}
      customSubHeader={hasError ? undefined : <ShowSnoozedSwitch isOn={showSnoozed} />}
      stickyFooter={hasError ? undefined : <ReminderUpdateAlerts />}
    >
      {content()}
      {dialog}
    </BaseScreen>
  );
}
