import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { IconButton } from '@ui/components/IconButton';
import { TextInput } from '@ui/components/TextInput';
import { FieldError } from '@ui/components/field/FieldError';
import { errorProps } from '@ui/components/field/errorProps';
import { EyeIcon } from '@ui/icons/EyeIcon';
import { EyeOffIcon } from '@ui/icons/EyeOffIcon';
import { Column } from '@ui/primitives/Box';

interface PasswordFieldProps extends Omit<
  ComponentProps<typeof TextInput>,
  'secured' | 'rightIcon' | 'testID'
> {
  /** Tells password managers whether to fill in the saved password or to offer a new one. */
  autoComplete: 'current-password' | 'new-password';
  errorMessage?: string;
  /** "-input" and "-secured-eye-toggle" are appended. */
  testID: string;
}

export function PasswordField({ errorMessage, hasError, testID, ...props }: PasswordFieldProps) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const Eye = isShown ? EyeOffIcon : EyeIcon;
  const errorId = `${testID}-error`;
  return (
    <Column>
      <TextInput
        {...props}
        {...errorProps(errorMessage, errorId)}
        testID={`${testID}-input`}
        secured={!isShown}
        autoCapitalize="none"
        autoCorrect={false}
        hasError={hasError || Boolean(errorMessage)}
        rightIcon={
          <IconButton
            variant="tertiary"
            width={44}
            height={42}
            mx={-8}
            testID={`${testID}-secured-eye-toggle`}
            aria-label={t(
              isShown
                ? 'screens.account.passwordSettings.hidePassword'
                : 'screens.account.passwordSettings.showPassword',
            )}
            icon={<Eye />}
            onPress={() => setIsShown(!isShown)}
          />
        }
      />
      <FieldError id={errorId} message={errorMessage} />
    </Column>
  );
}
