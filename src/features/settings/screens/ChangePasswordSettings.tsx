import { useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, type TextInputInstance } from 'react-native';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { userNameSelector } from '@core/store/userSelectors';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { Link } from '@ui/components/Link';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PasswordField } from '../components/PasswordField';
import { SettingsForm } from '../components/SettingsForm';
import { useSettingsForm } from '../components/useSettingsForm';
import { PasswordRequirements } from '../password/PasswordRequirements';
import { PasswordValidationItem } from '../password/PasswordValidationItem';
import { useChangePasswordStore } from '../password/changePasswordStore';
import { usePasswordValidation } from '../password/usePasswordValidation';

export function ChangePasswordSettings() {
  const { t } = useTranslation();
  const username = useAppSelector(userNameSelector);
  const tokenUrl = useUserResourceLink(RESOURCE_NAME.SELF_SERVICE_TOKEN);
  const changeUrl = useUserResourceLink(RESOURCE_NAME.CHANGE_PASSWORD);
  const { callApi, resetErrors, setUsername } = useChangePasswordStore();
  const newPasswordField = useRef<TextInputInstance>(null);
  const [currentPassword, setCurrentPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [isNewFocused, setIsNewFocused] = useState(false);
  // Survives a blur: the link below the rules takes the focus before it is pressed.
  const [isChoosingNew, setIsChoosingNew] = useState(false);
  const [showsRequirements, setShowsRequirements] = useState(false);
  const validation = usePasswordValidation(newPassword, currentPassword);
  const marksNewPassword = validation.newPasswordHasErrors && !validation.currentPasswordError;

  // On leaving, so that the next visit never renders this one's errors.
  useLayoutEffect(() => resetErrors, [resetErrors]);

  const form = useSettingsForm({
    canSave: currentPassword !== '' && validation.isNewPasswordValid && !validation.newPasswordHasErrors,
    asksBeforeLeaving: false,
    send: async () => {
      validation.setIsCurrentPasswordInvalid(false);
      setIsChoosingNew(false);
      setUsername(username);
      const result = await callApi(tokenUrl, changeUrl, { currentPassword, newPassword });
      return useChangePasswordStore.getState().validationErrors.length > 0 ? undefined : result;
    },
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.account.changePassword')}
      saveLabel={t('screens.account.passwordSettings.save')}
      // In a browser, the bar would return under the pointer that takes the focus from the field.
      hideBottomTabBar={isNewFocused && Platform.OS !== 'web'}
      confirmationTexts={{
        loadingTitle: t('components.confirmationPasswordDialog.passwordChanging'),
        successTitle: t('components.confirmationPasswordDialog.passwordSaved'),
        errorTitle: t('components.confirmationPasswordDialog.passwordNotSaved'),
        descriptionText: t('components.confirmationPasswordDialog.passwordNotSavedDescription'),
      }}
    >
      {tokenUrl && changeUrl ? (
        <Column gap={20} px={20} py={24}>
          <Paragraph>{t('screens.account.passwordSettings.changingPasswordWarning')}</Paragraph>
          <PasswordField
            inputName="currentPassword"
            testID="current-password"
            autoComplete="current-password"
            returnKeyType="next"
            label={t('screens.account.passwordSettings.currentPassword')}
            placeholderText={t('screens.account.passwordSettings.placeholderCurrPass')}
            value={currentPassword}
            errorMessage={validation.currentPasswordError}
            onChange={(text) => {
              resetErrors();
              validation.setIsCurrentPasswordInvalid(false);
              setCurrentPassword(text);
            }}
            onFocus={() => setIsChoosingNew(false)}
            onSubmitEditing={() => newPasswordField.current?.focus()}
          />
          <PasswordField
            ref={newPasswordField}
            inputName="newPassword"
            testID="new-password"
            autoComplete="new-password"
            returnKeyType="done"
            maxLength={64}
            label={t('screens.account.passwordSettings.newPassword')}
            placeholderText={t('screens.account.passwordSettings.placeholderNewPass')}
            value={newPassword}
            hasError={marksNewPassword}
            onChange={(text) => {
              resetErrors();
              setNewPassword(text);
            }}
            onFocus={() => {
              setIsNewFocused(true);
              setIsChoosingNew(true);
            }}
            onBlur={() => setIsNewFocused(false)}
            onSubmitEditing={form.save}
          />
          {(isChoosingNew || marksNewPassword) && (
            <Column gap={8} mt={-8}>
              {validation.newPasswordValidationMessages.map((row) => (
                <PasswordValidationItem key={row.testID ?? row.validationText} {...row} />
              ))}
              <Link underline py={10} onPress={() => setShowsRequirements(true)}>
                {t('screens.account.passwordSettings.requirements')}
              </Link>
            </Column>
          )}
        </Column>
      ) : (
        <ErrorScreen
          heading={t('screens.demographicData.troubleLoadingPreferences')}
          text={t('screens.demographicData.errorDescription')}
          testID="change-password-error"
        />
      )}
      <PasswordRequirements isVisible={showsRequirements} onClose={() => setShowsRequirements(false)} />
    </SettingsForm>
  );
}
