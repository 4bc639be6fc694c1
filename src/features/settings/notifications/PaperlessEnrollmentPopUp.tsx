import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@core/navigation/routes';
import { wrappableEmail } from '@core/utils/text';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { IconButton } from '@ui/components/IconButton';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { emailSelector } from '../preferences/selectors';
import { usePreferencesGetStore } from '../preferences/stores';

import { PaperlessPicture } from './PaperlessPicture';

/** Invites the member to go paperless. The dashboard opens it, and posts the enrollment. */
export function PaperlessEnrollmentPopUp({ navigation }: ScreenProps<'PaperlessEnrollmentPopUp'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // A smaller picture keeps the main button in view on a short screen.
  const isShort = useAppDimensions().height < 700;
  const email = usePreferencesGetStore(emailSelector);
  const close = () => navigation.goBack();

  return (
    <BaseScreen
      isModal
      hideHeader
      hideBottomTabBar
      disableRefresh
      bounces={false}
      screenBackgroundColor="$cardBackground"
    >
      <Column alignSelf="flex-end" p={8}>
        <IconButton
          variant="tertiary"
          testID="close-button"
          aria-label={t('controls.close')}
          icon={<CloseIcon color="$color" />}
          onPress={close}
        />
      </Column>
      <Column flexGrow={1} gap={16} px={20}>
        <Column alignItems="center">
          <PaperlessPicture {...(isShort && { width: 110, height: 110 })} />
        </Column>
        <Heading
          level={1}
          fontSize={24}
          lineHeight={32}
          textAlign="center"
          testID="paperless-enrollment-title"
        >
          {t('screens.paperlessEnrollmentPopUp.heading')}
        </Heading>
        <Paragraph>{t('screens.paperlessEnrollmentPopUp.subheading')}</Paragraph>
        <Column gap={4}>
          <Paragraph>{t('screens.paperlessEnrollmentPopUp.subheading2')}</Paragraph>
          <Paragraph ml={8}>{t('screens.paperlessEnrollmentPopUp.bullet1')}</Paragraph>
          <Paragraph ml={8}>{t('screens.paperlessEnrollmentPopUp.bullet2')}</Paragraph>
        </Column>
        {email ? (
          <Column>
            <Paragraph size="$3">{t('screens.paperlessEnrollmentPopUp.email')}</Paragraph>
            <Paragraph fontWeight="700">{wrappableEmail(email)}</Paragraph>
          </Column>
        ) : null}
      </Column>
      <Column gap={12} px={20} pt={24} pb={24 + bottom}>
        <Button
          testID="go-paperless-button"
          buttonText={t('screens.paperlessEnrollmentPopUp.heading')}
          onPress={() => navigation.navigate('Dashboard', { enrollPaperless: true })}
        />
        <Button
          variant="secondary"
          testID="later-button"
          buttonText={t('screens.paperlessEnrollmentPopUp.later')}
          onPress={close}
        />
      </Column>
    </BaseScreen>
  );
}
