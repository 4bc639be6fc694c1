import { useAppSelector } from '@core/store/hooks';
import { Column } from '@ui/primitives/Box';

import { PharmacyRemindersBanner } from '../../records/public';
import {
  medicineCabinetMedicationsErrorSelector,
  medicineCabinetMedicationsLoadingSelector,
} from '../selectors/cabinet';
import { pharmacyResourcesLoadingSelector } from '../selectors/home';
import {
  medicineCabinetRemindersErrorSelector,
  medicineCabinetRemindersLoadingSelector,
  processedMedicineCabinetActiveRemindersSelector,
} from '../selectors/reminders';

export function RemindersEntry() {
  const reminders = useAppSelector(processedMedicineCabinetActiveRemindersSelector);
  const loading = useAppSelector(medicineCabinetRemindersLoadingSelector);
  const error = useAppSelector(medicineCabinetRemindersErrorSelector);
  const lacksCabinet = useAppSelector(
    (state) =>
      pharmacyResourcesLoadingSelector(state) ||
      medicineCabinetMedicationsLoadingSelector(state) ||
      medicineCabinetMedicationsErrorSelector(state),
  );
  // The reminders load after the cabinet. Until then, an empty list doesn't mean "all caught up".
  if (loading || error || (lacksCabinet && reminders.length === 0)) return null;
  return (
    <Column mx={20} mt={20}>
      <PharmacyRemindersBanner {...{ reminders, loading, error }} />
    </Column>
  );
}
