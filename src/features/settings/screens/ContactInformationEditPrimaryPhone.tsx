import { useTranslation } from 'react-i18next';

import { trackPreferenceUpdatedEvent } from '@core/analytics/analytics';
import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';

import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../components/useSettingsForm';
import { PhoneField } from '../contact/EntryField';
import { selectContactInformationPhoneNumber, useContactInformationStore } from '../contact/stores';
import { usePhoneEntry } from '../contact/usePhoneEntry';
import { useSavePreferences } from '../preferences/usePreferences';

export function ContactInformationEditPrimaryPhone() {
  const { t } = useTranslation();
  const phone = usePhoneEntry(useContactInformationStore(selectContactInformationPhoneNumber));
  const savePreferences = useSavePreferences();
  const form = useSettingsForm({
    canSave: phone.isNewNumber,
    send: async () => {
      trackPreferenceUpdatedEvent(ANALYTICS_PREFERENCE_CATEGORIES.PHONE);
      const result = await savePreferences(
        { phoneNumber: phone.digits },
        { headers: { callRefreshToken: 'false' }, canRefreshTokens: true },
      );
      // Perhaps only the response was lost.
      if (result.status === 'failed') useContactInformationStore.getState().setRefreshData(true);
      return result;
    },
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.contactInformationEditPrimaryPhone.title')}
      saveLabel={t('screens.contactInformationEditPrimaryPhone.save')}
    >
      <PhoneField
        {...phone.field}
        heading={t('screens.contactInformationEditPrimaryPhone.heading')}
        labelText={t('screens.contactInformationEditPrimaryPhone.label')}
        placeholder={t('screens.contactInformationEditPrimaryPhone.phonePlaceholder')}
        invalidMessage={t('screens.contactInformationEditPrimaryPhone.phoneErrorMessage')}
        onSubmitEditing={form.save}
      />
    </SettingsForm>
  );
}
