import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { SuccessBanner } from '@ui/components/SuccessBanner';
import { Column } from '@ui/primitives/Box';

import { PreferencesContent } from '../components/PreferencesContent';
import { DemographicHeader } from '../demographics/DemographicHeader';
import { DemographicOptions } from '../demographics/DemographicOptions';
import { getNameByCode } from '../demographics/codes';
import { useDemographicDataStore, useDemographics } from '../demographics/demographicDataStore';
import { isString } from '../preferences/selectors';
import { usePreferences } from '../preferences/usePreferences';
import { DEMOGRAPHIC_SETTINGS_ROUTE_NAMES } from '../routes';

export function DemographicData({ navigation }: ScreenProps<'DemographicData'>) {
  const { t } = useTranslation();
  const preferences = usePreferences();
  const { races, ethnic } = useDemographics();
  const { isSuccessBannerVisible, setBannerVisibility } = useDemographicDataStore();

  const labelsOf = (codes: string[]) => {
    const labels = codes.map((code) => getNameByCode(code, t)).filter(isString);
    return { demographicText: labels.join(', '), isEmpty: labels.length === 0 };
  };

  return (
    <BaseScreen screenTitle={t('screens.demographicData.title')} onRefresh={preferences.reread}>
      <PreferencesContent
        preferences={preferences}
        errorHeading={t('screens.demographicData.troubleLoadingPreferences')}
        errorText={t('screens.demographicData.errorDescription')}
        testID="demographic"
      >
        <Column testID="demographic-data-view" gap={16} pb={24}>
          <DemographicHeader />
          {isSuccessBannerVisible && (
            <Column px={20}>
              <SuccessBanner
                testID="account-settings-demographic-data-success-banner"
                title={t('screens.demographicData.successBannerHeader')}
                description={t('screens.demographicData.successBannerFooter')}
                onPress={() => setBannerVisibility(false)}
              />
            </Column>
          )}
          <DemographicOptions
            items={[
              {
                ...labelsOf(races),
                headline: t('screens.demographicData.race'),
                defaultDemographicText: t('screens.demographicData.noRaceOnFile'),
                navigateToNextScreen: () =>
                  navigation.navigate(DEMOGRAPHIC_SETTINGS_ROUTE_NAMES.DEMOGRAPHIC_RACE_OPTIONS),
              },
              {
                ...labelsOf(ethnic),
                headline: t('screens.demographicData.ethnicity'),
                defaultDemographicText: t('screens.demographicData.noEthnicityOnFile'),
                navigateToNextScreen: () =>
                  navigation.navigate(DEMOGRAPHIC_SETTINGS_ROUTE_NAMES.DEMOGRAPHIC_ETHNICITY_OPTIONS),
              },
            ]}
          />
        </Column>
      </PreferencesContent>
    </BaseScreen>
  );
}
