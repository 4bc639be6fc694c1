import { useTranslation } from 'react-i18next';

import { CloseIcon } from '@ui/icons/CloseIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';

export interface PasswordValidationItemProps {
  validationText: string;
  validationSubText?: string;
  validationPassed?: boolean;
  validationFailed?: boolean;
  /** Lists the rule without judging a password: plain colors, and no status for screen readers. */
  isReference?: boolean;
  testID?: string;
}

export function PasswordValidationItem({
  validationText,
  validationSubText,
  validationPassed = false,
  validationFailed = false,
  isReference = false,
  testID,
}: PasswordValidationItemProps) {
  const { t } = useTranslation();
  const isError = validationFailed && !isReference;
  const status = t(
    validationPassed
      ? 'screens.account.passwordSettings.ruleMet'
      : 'screens.account.passwordSettings.ruleNotMet',
  );
  return (
    <Row gap={8} testID={testID}>
      <Column
        width={14}
        height={21}
        alignItems="center"
        justifyContent="center"
        {...(!isReference && { accessible: true, role: 'img', 'aria-label': status })}
      >
        {validationFailed ? (
          <CloseIcon size={14} color="$colorError" />
        ) : (
          <Column
            width={10}
            height={10}
            borderRadius={5}
            {...(validationPassed
              ? { bg: '$passwordRequirementsPassed' }
              : { borderWidth: 1, borderColor: '$searchTextColor' })}
          />
        )}
      </Column>
      <Paragraph size="$3" flex={1} {...(isError && { color: '$colorError', role: 'alert' })}>
        {validationText}
        {validationSubText ? (
          <Span fontStyle="italic" {...(isReference && { color: '$textGrayColor' })}>
            {validationSubText}
          </Span>
        ) : null}
      </Paragraph>
    </Row>
  );
}
