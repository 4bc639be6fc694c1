/*
 * Loads the member data and contacts, then shows one member's providers and starts a change for
 * that member. Error, loading and content exclude each other, and the footer button appears only
 * with the content. Starting a change leads to the provider search, or in the medical group view
 * to the survey, in some cases after a confirmation. When a change succeeds, the route params
 * bring the result back here, and they drive both the success message and the modal.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { isSameId } from '@core/api/normalize';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { isMedicareUserSelector } from '@core/store/userSelectors';
import { selectMedicalContactsPhoneNumber, useContactsStore } from '@features/messages/contact/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { MemberPicker } from '@ui/components/MemberPicker';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PCP_ROUTE_NAMES } from '../../routes';
import { FooterButton } from '../components/FooterButton';
import { NeedAssistanceBanner } from '../components/NeedAssistanceBanner';
import { ProviderList } from '../components/ProviderList';
import { ProviderUpdatedModal, ProviderUpdateSuccessMessage } from '../components/ProviderUpdated';
import { useTermsButton } from '../components/useTermsButton';
import { confirm } from '../confirm';
import { useIsMedicalGroupView } from '../modes';
import {
  useCallContacts,
  useCallViewPCP,
  useGetMemberPickerDataFromPCPMembers,
  useViewPCPMembers,
} from '../useProviderView';

/** The current and pending providers of one family member. */
export function ProviderDetails({ navigation, route: { params } }: ScreenProps<'ProviderDetails'>) {
  const { t } = useTranslation();
  const isMedicalGroup = useIsMedicalGroupView();
  // key selects the translation section and the terms button, while mode only builds test ids. The
  // two are spelled differently and can't replace each other.
  const key = isMedicalGroup ? 'medicalGroupDetails' : 'pcpDetails';
  const mode = isMedicalGroup ? 'medical-group' : 'pcp';
  const isMedicare = useAppSelector(isMedicareUserSelector);
  const advocatePhone = useContactsStore(selectMedicalContactsPhoneNumber);
  const { loading: isLoadingContacts, callContacts } = useCallContacts();
  const { loading: isLoadingView, error, callViewPCP } = useCallViewPCP();
  const { allMembers, currentMember, currentMemberMid, providers, isAwaitingProvider, changeCurrentMember } =
    useViewPCPMembers();
  const { displayMemberPicker, ...picker } = useGetMemberPickerDataFromPCPMembers();
  // Each change returns with new params, and shows the modal once.
  const [dismissedParams, setDismissedParams] = useState<typeof params>();
  // The ids must match, so picking another member in the picker hides the success message, and
  // picking the first one again brings it back. The params are optional, as other screens navigate
  // here without them.
  const isUpdated = params?.isPCPUpdated === true && isSameId(params.mid, currentMemberMid);

  useEffect(callContacts, [callContacts]);
  useEffect(callViewPCP, [callViewPCP]);

  // An error wins over loading, so the error screen never shares the view with the spinner.
  // Members without a current one also count as loading: with three members and none selected, the
  // spinner stays although both calls are done. With no members at all, the screen is ready but
  // its button is disabled.
  const isLoading =
    !error && (isLoadingView || isLoadingContacts || (allMembers.length > 0 && !currentMember));
  const isReady = !error && !isLoading;

  function startChange() {
    if (!currentMember) return undefined;
    const open = (screen: 'ProviderSearch' | 'MedicalGroupSurvey') => {
      // The success message is about the member's last change. The next one may fail.
      if (isUpdated) navigation.setParams({ isPCPUpdated: false });
      // The member id travels with the navigation, so the next screen works on the member shown at
      // the time of the press.
      navigation.navigate(screen, { mid: currentMember.mid });
    };
    if (!isMedicalGroup) return open(PCP_ROUTE_NAMES.PROVIDER_SEARCH);
    const openSurvey = () => open(PCP_ROUTE_NAMES.MEDICAL_GROUP_SURVEY);
    // With no provider on record there is nothing to warn about, so the survey opens directly.
    // With a count of 1, the survey opens only through the callback given to confirm.
    if (providers.pcpProviderCount === 0) return openSurvey();
    confirm(
      {
        title: t('screens.medicalGroupDetails.changeMedicalGroupAlert.title'),
        description: t('screens.medicalGroupDetails.changeMedicalGroupAlert.description'),
        continue: t('screens.medicalGroupDetails.changeMedicalGroupAlert.continue'),
        cancel: t('screens.medicalGroupDetails.changeMedicalGroupAlert.cancel'),
      },
      openSurvey,
    );
  }

  // The modal compares params by object identity. Dismissing it remembers the current object, so
  // the modal closes while the success message stays, and a later change arrives with a new object
  // and opens it again. The pending notice gives way to the success message, and the provider list
  // is left out as long as a provider is awaited.
  return (
    <BaseScreen
      screenTitle={t(`screens.${key}.title`)}
      headerRight={useTermsButton(key)}
      stickyFooter={
        isReady && (
          <FooterButton
            testID={`choose-a-new-${mode}-button`}
            buttonText={t(`screens.${key}.button.chooseANewProvider`)}
            disabled={!currentMember}
            onPress={startChange}
          />
        )
      }
    >
      {error && (
        <ErrorScreen
          heading={t(`screens.${key}.errorHeading`)}
          text={t(`screens.${key}.errorText`)}
          onRetry={callViewPCP}
        />
      )}
      {isLoading && <LoadingScreen testID={`${mode}-details-loading`} />}
      {isReady && (
        <>
          {isMedicare && <NeedAssistanceBanner phoneNumber={advocatePhone} />}
          {displayMemberPicker && (
            <MemberPicker
              {...picker}
              heading={t(`screens.${key}.memberPickerHeading`)}
              onChange={changeCurrentMember}
            />
          )}
          {isUpdated && <ProviderUpdateSuccessMessage tKey={key} />}
          {isAwaitingProvider && !isUpdated && (
            <Paragraph p={20}>{t(`screens.${key}.providerUpdated.badgeMessage`)}</Paragraph>
          )}
          {!isAwaitingProvider && (
            <ProviderList {...providers} resourceType={isMedicalGroup ? 'mg' : 'pcp'} />
          )}
        </>
      )}
      <ProviderUpdatedModal
        tKey={key}
        isVisible={isUpdated && params !== dismissedParams}
        onDismiss={() => setDismissedParams(params)}
      />
    </BaseScreen>
  );
}
