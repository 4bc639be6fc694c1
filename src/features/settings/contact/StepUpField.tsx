import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PasswordField } from '../components/PasswordField';

import type { useStepUp } from './useStepUp';

interface StepUpFieldProps {
  screen: 'MobilePhone' | 'Email';
  stepUp: ReturnType<typeof useStepUp>;
  onSubmit: () => void;
}

export function StepUpField({ screen, stepUp, onSubmit }: StepUpFieldProps) {
  const { t } = useTranslation();
  const messages = {
    wrong: t(`screens.contactInformationEdit${screen}.passwordErrorMessage`),
    unsendable: t('screens.account.passwordSettings.validationErrors.charactersNotAllowed'),
  };
  return (
    <Column gap={12} px={20} py={24}>
      <Paragraph>{t(`screens.contactInformationEdit${screen}.passwordHeading`)}</Paragraph>
      <PasswordField
        testID="step-up-password"
        label={t(`screens.contactInformationEdit${screen}.passwordLabel`)}
        placeholderText={t(`screens.contactInformationEdit${screen}.passwordPlaceholder`)}
        autoComplete="current-password"
        maxLength={64}
        returnKeyType="done"
        value={stepUp.password}
        errorMessage={stepUp.problem && messages[stepUp.problem]}
        onChange={stepUp.changePassword}
        onSubmitEditing={onSubmit}
      />
    </Column>
  );
}
