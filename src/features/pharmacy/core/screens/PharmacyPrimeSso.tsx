import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useUserResourceLink } from '@core/api/resourceHooks';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { usePharmacyCoverageCards } from '@features/plan/coverage/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { Card } from '@ui/components/Card';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { Section } from '@ui/components/Section';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { useReplacement } from '@ui/navigation/useReplacement';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PHARMACY_ROUTE_NAMES } from '../../routes';
import { LoadingCard } from '../components/LoadingCard';
import { PrescriptionCoverage } from '../components/PrescriptionCoverage';
import {
  isSingleSignOnOnlySelector,
  pharmacyResourcesErrorSelector,
  pharmacyResourcesLoadingSelector,
  primeSsoStateSelector,
} from '../selectors/home';
import { usePrimeSignOn } from '../signOn';
import { fetchPrimeSso, getPharmacyRxHome } from '../slice';

function PrimeSection() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const link = useUserResourceLink(RX_RESOURCE_NAME.PRIME_SSO);
  // The member's home document may have the link, even if the pharmacy home fails to load.
  const isLinkLoading = useAppSelector(pharmacyResourcesLoadingSelector) && !link;
  const hasLinkFailed = useAppSelector(pharmacyResourcesErrorSelector) && !link;
  const [hasFailed, isLoading] = useAppSelector(primeSsoStateSelector);
  const openPrime = usePrimeSignOn();

  useEffect(() => {
    if (link) dispatch(fetchPrimeSso());
  }, [dispatch, link]);

  if (isLoading || isLinkLoading) {
    return (
      <Column mb={32}>
        <LoadingCard testID="pharmacy-prime-loading" minHeight={240} />
      </Column>
    );
  }
  if (hasFailed || hasLinkFailed) {
    return (
      <Column mx={20} mb={32} testID="pharmacy-prime-error">
        <HomeSectionError
          title={t('screens.ssoWebView.errorTitle')}
          body={t('screens.ssoWebView.errorDescription', {
            feature: t('screens.pharmacyPrime.webviewTitle'),
          })}
          onPress={() => dispatch(link ? fetchPrimeSso() : getPharmacyRxHome())}
        />
      </Column>
    );
  }
  return (
    <Section
      heading={t('screens.pharmacyPrime.primeTherapeuticsTitle')}
      headingTestID="pharmacy-prime-therapeutics-title"
    >
      <Card testID="pharmacy-prime-therapeutics-card" containerStackProps={{ paddingVertical: 20, gap: 16 }}>
        <Paragraph size="$3" testID="pharmacy-prime-therapeutics-description">
          {t('screens.pharmacyPrime.primeTherapeuticsDescription')}
        </Paragraph>
        <Button
          variant="secondary"
          buttonText={t('screens.pharmacyPrime.visitPrimeTherapeutics')}
          iconAfter={
            <ExternalLinkIcon size={18} color={openPrime ? '$buttonColor' : '$buttonColorDisabled'} />
          }
          disabled={!openPrime}
          onPress={openPrime}
          testID="pharmacy-prime-therapeutics-button"
        />
      </Card>
    </Section>
  );
}

/** The pharmacy tab of members who use the pharmacy benefit manager's website instead of the in-app features. */
export function PharmacyPrimeSso({ navigation }: ScreenProps<'PharmacyPrimeSso'>) {
  const { t } = useTranslation();
  const coverage = usePharmacyCoverageCards();
  const hasFullTab = useFeatureFlag(FEATURE_FLAGS.SHOW_PHARMACY_TAB);
  const isHomeLoading = useAppSelector(pharmacyResourcesLoadingSelector);
  const isSingleSignOnOnly = useAppSelector(isSingleSignOnOnlySelector);
  const hasLanding = hasFullTab && !isHomeLoading && !isSingleSignOnOnly;

  // The tab can be opened before the feature flags have arrived.
  useReplacement(hasLanding, () => navigation.replace(PHARMACY_ROUTE_NAMES.PHARMACY));

  return (
    <BaseScreen
      screenTitle={t('screens.pharmacy.title')}
      showBackButton={false}
      disableRefresh
      animationDisabled
    >
      <Column pt={24}>
        <PrimeSection />
        {coverage.isLoading && !coverage.isError ? (
          <LoadingCard testID="pharmacy-rx-coverage-loading" />
        ) : (
          <PrescriptionCoverage cards={coverage.data} />
        )}
      </Column>
    </BaseScreen>
  );
}
