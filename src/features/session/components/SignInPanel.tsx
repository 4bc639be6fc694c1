import { useTranslation } from 'react-i18next';
import { Pressable, useColorScheme } from 'react-native';

import { corpStateSpecificUrls, getStateName } from '@core/config/region';
import { currentYear } from '@core/utils/currentYear';
import { openExternalApp } from '@core/utils/deviceLinks';
import { configuration } from '@platform/configuration';
import { Button } from '@ui/components/Button';
import { HiddenTitle } from '@ui/components/HiddenTitle';
import { Link } from '@ui/components/Link';
import { getAppStateLogo } from '@ui/pictures/regionLogo';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

import { useMultiTap } from '../useMultiTap';

const tapsToSwitchServer = 5;

/** The operator's legal text is always in English. */
const legalFooter = `© ${currentYear} Velorin ${getStateName(configuration.CORP_STATE)}. All rights reserved.`;

/** Inline, so that the icon follows the last word when the text wraps. */
const WebLink = ({ url, text }: { url: string; text: string }) => (
  <Paragraph size="$3" textAlign="center" mx={16}>
    <Link inline underline externalLink onPress={() => void openExternalApp(url)}>
      {text}
    </Link>
  </Paragraph>
);

interface SignInPanelProps {
  isBusy: boolean;
  onSignIn: () => void;
  onSwitchServer: () => void;
}

export function SignInPanel({ isBusy, onSignIn, onSwitchServer }: SignInPanelProps) {
  const { t } = useTranslation();
  const isDark = useColorScheme() === 'dark';
  const tapLogo = useMultiTap(tapsToSwitchServer, onSwitchServer);
  const { legalAndPrivacyUrl, contactUsUrl } = corpStateSpecificUrls();

  return (
    <Column flex={1} alignItems="center" justifyContent="center" p={20} gap={20}>
      <HiddenTitle>Velorin</HiddenTitle>
      <Pressable onPress={tapLogo} accessibilityRole="button" accessibilityLabel="Velorin Logo">
        {getAppStateLogo(isDark)}
      </Pressable>
      <Button
        testID="login-nembra-btn"
        accessibilityLabel={t('screens.login.loginCreateAccount')}
        buttonText={isBusy ? undefined : t('screens.login.loginCreateAccount')}
        icon={isBusy ? <Spinner size="small" /> : undefined}
        disabled={isBusy}
        onPress={onSignIn}
        width="100%"
        maxWidth={480}
      />
      <WebLink url={legalAndPrivacyUrl} text={t('global.legalAndPrivacy')} />
      <WebLink url={contactUsUrl} text={t('global.contactUs')} />
      <Paragraph size="$1" textAlign="center">
        {legalFooter}
      </Paragraph>
    </Column>
  );
}
