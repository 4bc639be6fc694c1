import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { Card } from '@ui/components/Card';
import { Subheading } from '@ui/components/Subheading';
import { Switch } from '@ui/components/Switch';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { PreferencesContent } from '../components/PreferencesContent';
import { SettingsForm } from '../components/SettingsForm';
import { buildMarketingSalesOptInRequest } from '../preferences/requests';
import { marketingSalesOptInSelector } from '../preferences/selectors';
import { usePreferences } from '../preferences/usePreferences';
import { usePreferencesForm } from '../preferences/usePreferencesForm';

export function MarketingOptIn() {
  const { t } = useTranslation();
  const preferences = usePreferences();
  const wantedCalls = !marketingSalesOptInSelector(preferences);
  const [change, setChange] = useState<boolean>();
  const wantsCalls = change ?? wantedCalls;
  const form = usePreferencesForm({
    category: ANALYTICS_PREFERENCE_CATEGORIES.MARKETING_SALES_OPT_IN,
    update: change === undefined ? undefined : buildMarketingSalesOptInRequest(!change),
  });

  return (
    <SettingsForm
      form={form}
      screenTitle={t('screens.marketingOptIn.screenTitle')}
      saveLabel={t('screens.languagePreferences.save')}
      onRefresh={preferences.reread}
    >
      <PreferencesContent
        preferences={preferences}
        errorHeading={t('screens.demographicData.troubleLoadingPreferences')}
        errorText={t('screens.demographicData.errorDescription')}
        testID="marketing-sales-opt-in"
      >
        <Card containerStackProps={{ gap: 16, marginVertical: 20, paddingVertical: 20 }}>
          <Subheading color="$marketingOptInTitleColor" testID="marketing-sales-opt-in-title">
            {t('screens.marketingOptIn.title')}
          </Subheading>
          <Paragraph testID="marketing-sales-opt-in-headline">
            {t('screens.marketingOptIn.headline')}
          </Paragraph>
          <Separator testID="marketing-sales-opt-in-separator" />
          <Row alignItems="center" gap={12}>
            <Paragraph flex={1} size="$3" fontWeight="700" testID="marketing-sales-opt-in-switch-title">
              {t('screens.marketingOptIn.switchTitle')}
            </Paragraph>
            <Switch
              aria-label={t('screens.marketingOptIn.switchTitle')}
              checked={wantsCalls}
              onCheckedChange={(wants) => setChange(wants === wantedCalls ? undefined : wants)}
              testID="marketing-sales-opt-in-switch"
            />
          </Row>
        </Card>
      </PreferencesContent>
    </SettingsForm>
  );
}
