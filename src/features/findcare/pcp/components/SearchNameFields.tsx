import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { selectIsZorvathUserSelector } from '@core/store/userSelectors';
import { FormFieldInput } from '@ui/components/FormFieldInput';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';

import { SPECIALTY_OPTIONS, SPECIALTY_OPTIONS_QZ } from '../options';

interface FieldsProps<Name extends string> {
  values: Record<Name, string>;
  onChange: (change: Partial<Record<Name, string>>) => void;
}

export function ProviderFields({ values, onChange }: FieldsProps<'providerName' | 'specialty'>) {
  const { t } = useTranslation();
  const specialties = useAppSelector(selectIsZorvathUserSelector) ? SPECIALTY_OPTIONS_QZ : SPECIALTY_OPTIONS;
  return (
    <>
      <FormFieldInput
        labelText={t('screens.pcpSearch.providerName')}
        placeholder={t('screens.pcpSearch.providerNamePlaceholder')}
        returnKeyType="done"
        autoCorrect={false}
        value={values.providerName}
        onChangeText={(providerName) => onChange({ providerName })}
      />
      <FormFieldSelect
        labelText={t('screens.pcpSearch.specialty')}
        placeholder={t('screens.pcpSearch.specialtyPlaceholder')}
        items={specialties.map(({ key, value }) => ({
          value,
          label: t(`screens.providerSearchOptions.specialty.${key}`),
        }))}
        value={values.specialty}
        // Choosing the same specialty again is the only way to leave the field blank.
        onValueChange={(specialty) =>
          onChange({ specialty: specialty === values.specialty ? '' : specialty })
        }
      />
    </>
  );
}

export function MedicalGroupFields({ values, onChange }: FieldsProps<'groupName' | 'groupNumber'>) {
  const { t } = useTranslation();
  return (
    <>
      <FormFieldInput
        labelText={t('screens.medicalGroupSearch.medicalGroupName')}
        placeholder={t('screens.medicalGroupSearch.medicalGroupNamePlaceholder')}
        returnKeyType="done"
        autoCorrect={false}
        value={values.groupName}
        onChangeText={(groupName) => onChange({ groupName })}
      />
      <FormFieldInput
        labelText={t('screens.medicalGroupSearch.medicalGroupNumber')}
        placeholder={t('screens.medicalGroupSearch.medicalGroupNumberPlaceholder')}
        returnKeyType="done"
        value={values.groupNumber}
        onChangeText={(groupNumber) => onChange({ groupNumber })}
      />
    </>
  );
}
