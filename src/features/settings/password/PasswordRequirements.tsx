import { useTranslation } from 'react-i18next';

import { Button } from '@ui/components/Button';
import { Subheading } from '@ui/components/Subheading';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Column } from '@ui/primitives/Box';

import { PasswordValidationItem } from './PasswordValidationItem';

/** All password rules, including those that only the server can check. */
export function PasswordRequirements({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const required = [
    t('screens.account.passwordSettings.suggestLength'),
    t('screens.account.passwordSettings.suggestCase'),
    t('screens.account.passwordSettings.suggestNumeric'),
  ];
  const forbidden = [
    [
      t('screens.account.passwordSettings.notSuggestRepeat1'),
      t('screens.account.passwordSettings.notSuggestRepeat2'),
    ],
    [t('screens.account.passwordSettings.notSuggestNumeric')],
    [
      `${t('screens.account.passwordSettings.notSuggestRestrict')}\n`,
      t('screens.account.passwordSettings.notSuggestTerms'),
    ],
    [t('screens.account.passwordSettings.notSuggestName')],
    [t('screens.account.passwordSettings.notSuggestPrevPass')],
  ];

  return (
    <Overlay
      isVisible={isVisible}
      onClose={onClose}
      aria-label={t('screens.account.passwordSettings.requirements')}
    >
      <OverlayCard width={400} borderRadius={10}>
        <Column gap={20} p={20}>
          <Column gap={8} testID="modal-password-requirements-can-have">
            <Subheading>{t('screens.account.passwordSettings.canHave')}</Subheading>
            {required.map((text) => (
              <PasswordValidationItem key={text} isReference validationPassed validationText={text} />
            ))}
          </Column>
          <Column gap={8} testID="modal-password-requirements-cannot-have">
            <Subheading>{t('screens.account.passwordSettings.cannotHave')}</Subheading>
            {forbidden.map(([text, examples]) => (
              <PasswordValidationItem
                key={text}
                isReference
                validationFailed
                validationText={text}
                validationSubText={examples}
              />
            ))}
          </Column>
          <Button
            testID="dismiss-modal-button"
            buttonText={t('screens.account.passwordSettings.dismissModal')}
            onPress={onClose}
          />
        </Column>
      </OverlayCard>
    </Overlay>
  );
}
