import { useTranslation } from 'react-i18next';

import '@ui/controlTexts';
import { IconButton } from '@ui/components/IconButton';
import { UserIcon } from '@ui/icons/UserIcon';
import { Row } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';

interface GreetingBarProps {
  greeting: string;
  onAccountPress: () => void;
}

export function GreetingBar({ greeting, onAccountPress }: GreetingBarProps) {
  const { t } = useTranslation();
  return (
    <Row alignItems="center" px={20} pt="$3">
      <Heading size="$3" flex={1}>
        {greeting}
      </Heading>
      <IconButton
        variant="tertiary"
        icon={<UserIcon />}
        accessibilityLabel={t('controls.account')}
        testID="home-account-btn"
        // Aligns the icon, rather than its wider touch target, with the edge of the cards below.
        mr={-12}
        onPress={onAccountPress}
      />
    </Row>
  );
}
