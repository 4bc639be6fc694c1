import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { capitalizeFirstLetter } from '@core/utils/text';
import { FILTER_TYPE } from '@ui/filters/model';
import { MultipleChoiceScreen } from '@ui/filters/screens/MultipleChoiceScreen';

import { uniqueRxPrescribersSelector } from '../../../core/selectors/prescriptions';
import { useRxSelection } from '../useRxSelection';

export function FilterRxByPrescriber() {
  const { t } = useTranslation();
  const prescribers = useAppSelector(uniqueRxPrescribersSelector);
  return (
    <MultipleChoiceScreen
      {...useRxSelection(FILTER_TYPE.PRESCRIBER)}
      type={FILTER_TYPE.PRESCRIBER}
      title={t('components.filterPrescriber.screenHeading')}
      allLabel={t('components.filterPrescriber.allPrescribersCheckboxLabel')}
      choices={prescribers.map(({ id }) => ({ id, value: id, label: capitalizeFirstLetter(id) }))}
    />
  );
}
