/*
 * Collects the search criteria for a new provider or medical group and starts the search. All
 * inputs live in one form object, and the place comes from either a typed ZIP code or the device
 * position. Pressing the button first checks whether the member already has an entry for the
 * chosen day and asks for confirmation if so. The search then records its type and location source
 * in the map store, starts the request and opens the results screen without waiting for it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { FormFieldInput } from '@ui/components/FormFieldInput';
import { FormFieldSelect } from '@ui/components/FormFieldSelect';
import { Link } from '@ui/components/Link';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { Switch } from '@ui/components/Switch';
import { CurrentLocationIcon } from '@ui/icons/CurrentLocationIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PCP_ROUTE_NAMES } from '../../routes';
import { EffectiveDateField, fixedDateOf } from '../components/EffectiveDateField';
import { MedicalGroupFields, ProviderFields } from '../components/SearchNameFields';
import { useTermsButton } from '../components/useTermsButton';
import { confirm } from '../confirm';
import { dayOf } from '../currentProviders';
import { memberName } from '../members';
import { useIsPcpSearchMode } from '../modes';
import { PROVIDER_SEARCH_RADIUS_OPTIONS, PROVIDER_TYPE, SEARCH_BY_OPTIONS } from '../options';
import { useProviderMapStore } from '../stores/mapStore';
import { usePcpMember } from '../stores/viewStore';
import { useCallSearchProviders } from '../useCallSearchProviders';
import { useSearchPosition } from '../useSearchPosition';

export function ProviderSearch({ navigation, route }: ScreenProps<'ProviderSearch'>) {
  const { t } = useTranslation();
  // The mode is fixed by how the member got here, while isPCPSearch below follows the form. In
  // group mode the two can differ, because "search by" lets the member look for a provider there
  // too.
  const isPcpMode = useIsPcpSearchMode();
  const key = isPcpMode ? 'pcpSearch' : 'medicalGroupSearch';
  const { mid } = route.params;
  const member = usePcpMember(mid);
  const { setProviderType, setIsUsingCurrentLocation } = useProviderMapStore();
  // These values count only on the first render, so a later change of the member's date rule
  // doesn't reset the date. In PCP mode the "search by" field isn't shown and searchBy stays
  // 'Provider'. In group mode the switch for new patients isn't shown, so acceptingNewPatients is
  // passed on as true.
  const [form, setForm] = useState({
    searchBy: isPcpMode ? 'Provider' : 'MedicalGroup',
    zipCode: '',
    radius: '',
    date: fixedDateOf(member?.effectiveDateChangeRule),
    providerName: '',
    specialty: '',
    groupName: '',
    groupNumber: '',
    acceptingNewPatients: true,
  });
  // Merging into the previous state, not into the form of this render, keeps two quick changes or
  // a late callback from undoing each other.
  const change = (fields: Partial<typeof form>) => setForm((previous) => ({ ...previous, ...fields }));
  // Emptying the ZIP code is what hands the search over to the position, because search() looks
  // only at whether zipCode is empty.
  const position = useSearchPosition(() => change({ zipCode: '' }));
  const { location, isUsingCurrentLocation } = position;
  const isPCPSearch = form.searchBy === 'Provider';

  // What was typed into the fields that are now hidden must not narrow the search.
  const hidden = isPCPSearch ? { groupName: '', groupNumber: '' } : { providerName: '', specialty: '' };
  // hidden is spread after form so that its empty strings win. The form itself keeps the typed
  // text, so switching "search by" back shows it again.
  const { runProvidersSearch } = useCallSearchProviders({ ...form, ...hidden, mid, location, isPCPSearch });

  function search() {
    // Three outcomes: PCP mode always gives PCP, group mode gives MG_PCP when searching by
    // provider and MG when searching by group. The value computed here is ignored in PCP mode.
    const typeInGroupMode = isPCPSearch ? PROVIDER_TYPE.MG_PCP : PROVIDER_TYPE.MG;
    setProviderType(isPcpMode ? PROVIDER_TYPE.PCP : typeInGroupMode);
    // Without a ZIP code, the search uses the last position, even after "Enter zip code instead".
    setIsUsingCurrentLocation(form.zipCode === '');
    runProvidersSearch();
    navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_SEARCH_RESULTS);
  }

  function submit() {
    // The entries checked match the kind of search: a provider search looks at the current primary
    // care providers, a group search at the medical groups.
    const entries = (isPCPSearch ? member?.primaryCareProvider : member?.medicalGroup) ?? [];
    // Both dates go through dayOf, so they are compared as days. If an entry starts on the chosen
    // day, the search waits for the confirmation; with no entries, some() is false and it starts
    // at once.
    if (!entries.some(({ effectiveDate }) => dayOf(effectiveDate) === dayOf(form.date))) return search();
    confirm(
      {
        title: t(`screens.${key}.replaceProviderAlert.title`),
        description: t(`screens.${key}.replaceProviderAlert.description`),
        continue: t(`screens.${key}.replaceProviderAlert.continue`),
        cancel: t(`screens.${key}.replaceProviderAlert.cancel`),
      },
      search,
    );
  }

  // The search button needs a place, a radius and a date. A position with an empty ZIP code is
  // enough for the place, but an unset radius still blocks it. The tab bar is hidden only while
  // this screen has focus. useIsFocused and useTermsButton are hooks called in the JSX, so they
  // must not move into a conditional part.
  return (
    <BaseScreen
      screenTitle={t(`screens.${key}.title`)}
      screenBackgroundColor="$cardBackground"
      headerRight={useTermsButton(isPCPSearch ? 'pcpDetails' : 'medicalGroupDetails')}
      hideBottomTabBar={useIsFocused()}
    >
      <Column p={20} pb={40} gap={16}>
        <Paragraph fontWeight="700">{`${t(`screens.${key}.description`)} ${memberName(member)}`}</Paragraph>
        <Column gap={4}>
          <FormFieldInput
            labelText={t(`screens.${key}.locationOrZip`)}
            placeholder={
              isUsingCurrentLocation
                ? t(`screens.${key}.myCurrentLocation`)
                : t(`screens.${key}.locationOrZipPlaceholder`)
            }
            inputMode="numeric"
            autoComplete="postal-code"
            returnKeyType="done"
            disabled={isUsingCurrentLocation}
            errorMessage={form.zipCode.length > 5 ? t(`screens.${key}.invalidZip`) : undefined}
            value={form.zipCode}
            onChangeText={(zipCode) => {
              // A late position must not replace what the member types.
              position.cancelLocating();
              // Trimming turns input of only spaces into an empty string. Otherwise it would count
              // as a ZIP code, both for enabling the button and for choosing the location source.
              change({ zipCode: zipCode.trim() });
            }}
          />
          <Row alignItems="center" gap={6}>
            <CurrentLocationIcon size={18} />
            <Column flexShrink={1}>
              <Link
                underline
                py={6}
                onPress={isUsingCurrentLocation ? position.stopUsingPosition : position.fetchPosition}
              >
                {isUsingCurrentLocation
                  ? t(`screens.${key}.enterZipCodeInstead`)
                  : t(`screens.${key}.useMyCurrentLocation`)}
              </Link>
            </Column>
          </Row>
        </Column>
        <FormFieldSelect
          labelText={t(`screens.${key}.distance`)}
          placeholder={t(`screens.${key}.distancePlaceholder`)}
          items={PROVIDER_SEARCH_RADIUS_OPTIONS.map((value) => ({
            value,
            label: t('screens.providerSearchOptions.radius', { miles: value }),
          }))}
          value={form.radius}
          onValueChange={(radius) => change({ radius })}
        />
        <EffectiveDateField
          labelText={t(`screens.${key}.effectiveDate`)}
          placeholder={t(`screens.${key}.effectiveDatePlaceholder`)}
          rule={member?.effectiveDateChangeRule}
          date={form.date}
          onChange={(date) => change({ date })}
        />
        {!isPcpMode && (
          <FormFieldSelect
            labelText={t('screens.medicalGroupSearch.searchBy')}
            placeholder={t('screens.medicalGroupSearch.searchByPlaceholder')}
            items={SEARCH_BY_OPTIONS.map((option) => ({
              value: option.value,
              label: t(`screens.providerSearchOptions.searchBy.${option.key}`),
            }))}
            value={form.searchBy}
            onValueChange={(searchBy) => change({ searchBy })}
          />
        )}
        {isPCPSearch ? (
          <ProviderFields values={form} onChange={change} />
        ) : (
          <MedicalGroupFields values={form} onChange={change} />
        )}
        {isPcpMode && (
          <Row alignItems="center" gap={12} py={4}>
            <Switch
              variant="md"
              aria-label={t('screens.pcpSearch.acceptingNewPatients')}
              checked={form.acceptingNewPatients}
              onCheckedChange={(acceptingNewPatients) => change({ acceptingNewPatients })}
            />
            <Paragraph flexShrink={1}>{t('screens.pcpSearch.acceptingNewPatients')}</Paragraph>
          </Row>
        )}
        <Button
          testID="provider-search-button"
          mt={8}
          buttonText={t(`screens.${key}.search`)}
          disabled={!((location || form.zipCode) && form.radius && form.date)}
          onPress={submit}
        />
      </Column>
      <LoadingOverlayModal
        isVisible={position.isOverlayVisible}
        title={t(`screens.${key}.loadingYourLocation`)}
      />
    </BaseScreen>
  );
}
