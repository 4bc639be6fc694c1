import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { formatPhoneNumber } from '@core/utils/phone';
import { combineStrings, wrappableEmail } from '@core/utils/text';
import { BaseScreen } from '@ui/components/BaseScreen';

import { PreferencesContent } from '../components/PreferencesContent';
import SettingsCard from '../components/SettingsCard';
import { ContactInformationDescription } from '../contact/ContactInformationDescription';
import {
  selectContactInformationCityStateZip,
  selectContactInformationEmail,
  selectContactInformationMobileNumber,
  selectContactInformationPhoneNumber,
  selectContactInformationStreet,
  useContactInformationStore,
} from '../contact/stores';
import { useContactInformation } from '../contact/useContactInformation';
import { ACCOUNT_SETTINGS_ROUTE_NAMES } from '../routes';

const firstInGroup = { borderTopWidth: 1 };

export function ContactInformationSettings({ navigation }: ScreenProps<'ContactInformationSettings'>) {
  const { t } = useTranslation();
  const preferences = useContactInformation();
  const primary = useContactInformationStore(selectContactInformationPhoneNumber);
  const mobile = useContactInformationStore(selectContactInformationMobileNumber);
  const email = useContactInformationStore(selectContactInformationEmail);
  const street = useContactInformationStore(selectContactInformationStreet);
  const cityStateZip = useContactInformationStore(selectContactInformationCityStateZip);

  return (
    <BaseScreen screenTitle={t('screens.contactInformation.title')} onRefresh={preferences.reread}>
      <PreferencesContent
        preferences={preferences}
        errorHeading={t('screens.contactInformation.error')}
        errorText={t('screens.contactInformation.errorSubheading')}
        testID="contact-information"
      >
        <ContactInformationDescription
          title={t('screens.contactInformation.phone.title')}
          description={t('screens.contactInformation.phone.description')}
        />
        <SettingsCard
          testID="contact-primary-phone"
          containerStackProps={firstInGroup}
          headline={t('screens.contactInformation.phone.primary')}
          text={formatPhoneNumber(primary)}
          isEmpty={!primary}
          defaultText={t('screens.contactInformation.phone.noPrimary')}
          onPress={() =>
            navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_INFORMATION_EDIT_PRIMARY_PHONE)
          }
        />
        <SettingsCard
          testID="contact-mobile-phone"
          headline={t('screens.contactInformation.phone.mobile')}
          text={formatPhoneNumber(mobile)}
          isEmpty={!mobile}
          defaultText={t('screens.contactInformation.phone.noMobile')}
          onPress={() =>
            navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_INFORMATION_EDIT_MOBILE_PHONE)
          }
        />

        <ContactInformationDescription
          title={t('screens.contactInformation.email.title')}
          description={t('screens.contactInformation.email.description')}
        />
        <SettingsCard
          testID="contact-email"
          containerStackProps={firstInGroup}
          headline={t('screens.contactInformation.email.email')}
          text={wrappableEmail(email)}
          isEmpty={!email}
          defaultText={t('screens.contactInformation.email.noEmail')}
          onPress={() => navigation.navigate(ACCOUNT_SETTINGS_ROUTE_NAMES.CONTACT_INFORMATION_EDIT_EMAIL)}
        />

        <ContactInformationDescription
          title={t('screens.contactInformation.address.title')}
          description={t('screens.contactInformation.address.description')}
        />
        <SettingsCard
          testID="contact-address"
          containerStackProps={firstInGroup}
          displayIcon={false}
          headline={t('screens.contactInformation.address.address')}
          text={combineStrings([street, cityStateZip], '\n')}
          isEmpty={!street}
          defaultText={t('screens.contactInformation.address.noAddress')}
        />
        <ContactInformationDescription
          title={t('screens.contactInformation.address.needToChangeYourAddress.heading')}
          description={t('screens.contactInformation.address.needToChangeYourAddress.description')}
        />
      </PreferencesContent>
    </BaseScreen>
  );
}
