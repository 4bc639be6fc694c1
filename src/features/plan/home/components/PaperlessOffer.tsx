import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackPreferenceUpdatedEvent } from '@core/analytics/analytics';
import { ANALYTICS_PREFERENCE_CATEGORIES } from '@core/analytics/analyticsTables';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation } from '@core/navigation/routes';
import { createPlanGuard } from '@core/session/generations';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { userEnrollPaperlessSelector } from '@core/store/userSelectors';
import { setShouldEnrollPaperless } from '@core/store/userSlice';
import { appendQueryParam } from '@core/utils/urls';
import {
  preferencesNotSavedAlert,
  useEnrollPaperless,
  usePreferencesGetStore,
} from '@features/settings/public';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { OneButtonConfirmationPopup } from '@ui/components/OneButtonConfirmationPopup';

const inquiry = new Map([['inquirePaperless', 'true']]);

/**
 * Asks the server whether to offer paperless delivery, and opens the offer at most once per sign-in. If the response
 * arrives while the member is on another screen, the offer waits until they return.
 */
function useOffer() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const link = useUserResourceLink(RESOURCE_NAME.PREFERENCES);
  const isPending = useAppSelector(userEnrollPaperlessSelector);
  const { data, error, loading, callApi } = usePreferencesGetStore();
  const shouldInquire = isPending && !data && !error && !loading;
  const isFocused = useIsFocused();
  const preferences = data?.preferredContactInfo;
  /** Settings screens may replace the record in the store by one that doesn't say whether to offer. */
  const [isOffered, setIsOffered] = useState(false);
  const shouldOffer =
    isFocused && isPending && !!preferences && (isOffered || preferences.showPaperlessDialog === true);

  useEffect(() => {
    if (!shouldInquire) return;
    const stillSamePlan = createPlanGuard();
    const url = link ? appendQueryParam(link, inquiry) : undefined;
    void callApi({ url }).then((response) => {
      if (stillSamePlan()) setIsOffered(response.data?.preferredContactInfo?.showPaperlessDialog === true);
    });
  }, [callApi, link, shouldInquire]);

  useEffect(() => {
    if (!shouldOffer) return;
    dispatch(setShouldEnrollPaperless({ shouldEnrollPaperless: false }));
    navigation.navigate(DASHBOARD_ROUTE_NAMES.PAPERLESS_ENROLLMENT);
  }, [dispatch, navigation, shouldOffer]);
}

/** Offers paperless delivery, and enrolls a member who comes back from the offer with `isAccepted`. */
export function PaperlessOffer({ isAccepted }: { isAccepted: boolean }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const preferences = usePreferencesGetStore(({ data }) => data);
  const enroll = useEnrollPaperless();
  const isPosting = useRef(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isEnrolling, setIsEnrolling] = useState(false);

  useOffer();

  useEffect(() => {
    if (!isAccepted || isPosting.current || !preferences?.preferredContactInfo) return;
    isPosting.current = true;
    // The dashboard stays mounted, so the param would otherwise post again when the preferences change.
    navigation.setParams({ enrollPaperless: false });
    setIsEnrolling(true);
    trackPreferenceUpdatedEvent(ANALYTICS_PREFERENCE_CATEGORIES.PAPERLESS_ENROLLMENT);
    void enroll(preferences).then(({ status }) => {
      isPosting.current = false;
      setIsEnrolling(false);
      setIsConfirmed(status === 'saved');
      if (status === 'failed') preferencesNotSavedAlert(t);
    });
  }, [enroll, isAccepted, navigation, preferences, t]);

  return (
    <>
      <LoadingOverlayModal
        testID="paperless-enrollment-popup-loading-overlay"
        title={t('screens.paperlessEnrollmentPopUp.enrollingNow')}
        isVisible={isEnrolling}
      />
      <OneButtonConfirmationPopup
        title={t('screens.paperlessConfirmation.title')}
        message={t('screens.paperlessConfirmation.message')}
        buttonTitle={t('screens.paperlessConfirmation.buttonTitle')}
        isVisible={isConfirmed}
        onClose={() => setIsConfirmed(false)}
        onButtonPress={() => {
          setIsConfirmed(false);
          navigation.navigate(DASHBOARD_ROUTE_NAMES.ACCOUNT);
        }}
      />
    </>
  );
}
