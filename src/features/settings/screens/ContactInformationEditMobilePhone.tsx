import { useTranslation } from 'react-i18next';

import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../components/useSettingsForm';
import { PhoneField } from '../contact/EntryField';
import { StepUpField } from '../contact/StepUpField';
import { TEXT_VERIFICATION_STATUS } from '../contact/entryRules';
import { selectContactInformationMobileNumber, useContactInformationStore } from '../contact/stores';
import { usePhoneEntry } from '../contact/usePhoneEntry';
import { useStepUp } from '../contact/useStepUp';

export function ContactInformationEditMobilePhone() {
  const { t } = useTranslation();
  const phone = usePhoneEntry(useContactInformationStore(selectContactInformationMobileNumber));
  const stepUp = useStepUp();
  const form = useSettingsForm({
    canSave: phone.isNewNumber && stepUp.isReady,
    send: () =>
      stepUp.send({
        textPhoneNumber: phone.digits,
        textVerificationStatus: TEXT_VERIFICATION_STATUS.unconfirmed,
      }),
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.contactInformationEditMobilePhone.title')}
      saveLabel={t('screens.contactInformationEditMobilePhone.save')}
    >
      <PhoneField
        {...phone.field}
        heading={t('screens.contactInformationEditMobilePhone.heading')}
        labelText={t('screens.contactInformationEditMobilePhone.label')}
        placeholder={t('screens.contactInformationEditMobilePhone.phonePlaceholder')}
        invalidMessage={t('screens.contactInformationEditMobilePhone.phoneErrorMessage')}
      />
      <StepUpField screen="MobilePhone" stepUp={stepUp} onSubmit={form.save} />
    </SettingsForm>
  );
}
