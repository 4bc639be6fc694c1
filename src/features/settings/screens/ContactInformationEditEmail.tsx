import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';

import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../components/useSettingsForm';
import { EntryField } from '../contact/EntryField';
import { StepUpField } from '../contact/StepUpField';
import { isValidEmail } from '../contact/entryRules';
import { selectContactInformationEmail, useContactInformationStore } from '../contact/stores';
import { useStepUp } from '../contact/useStepUp';
import { ACCOUNT_SETTINGS_ROUTE_NAMES } from '../routes';

export function ContactInformationEditEmail({ navigation }: ScreenProps<'ContactInformationEditEmail'>) {
  const { t } = useTranslation();
  const stored = useContactInformationStore(selectContactInformationEmail);
  const [initial] = useState(stored);
  const [email, setEmail] = useState(initial);
  const isValid = isValidEmail(email);
  const stepUp = useStepUp();
  const form = useSettingsForm({
    // If only the response to a save was lost, the new address is already stored. The member can save it again, or the
    // initial one.
    canSave: isValid && (email !== initial || email !== stored) && stepUp.isReady,
    send: () => stepUp.send({ email }),
    // Replaces this screen, so that every way back from the next one leads to the overview.
    onSaved: () =>
      navigation.replace(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_INFORMATION_VERIFY_EMAIL, { email }),
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.contactInformationEditEmail.title')}
      saveLabel={t('screens.contactInformationEditEmail.save')}
    >
      <EntryField
        heading={t('screens.contactInformationEditEmail.heading')}
        labelText={t('screens.contactInformationEditEmail.label')}
        placeholder={t('screens.contactInformationEditEmail.emailPlaceholder')}
        invalidMessage={t('screens.contactInformationEditEmail.emailErrorMessage')}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        maxLength={64}
        value={email}
        isValid={isValid}
        onChangeText={setEmail}
      />
      <StepUpField screen="Email" stepUp={stepUp} onSubmit={form.save} />
    </SettingsForm>
  );
}
