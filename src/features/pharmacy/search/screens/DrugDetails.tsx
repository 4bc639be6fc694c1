/*
 * Shows one drug with its quantity, price, coverage and monograph, and lets the user move on to
 * savings, price comparison or alternatives. The outer component tracks which drug is viewed and
 * requests new details when the quantity changes, while DrugScreen supplies the loaded details to
 * Content through a render function. A quantity entered in the form travels up through
 * onQuantityChange, goes out with getDrugDetails, and is read back from the store for the form,
 * the estimate and the comparison. Specialty drugs take a different path: their quantity form is
 * disabled and disclaimers replace the comparison button.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackDownloadEvent } from '@core/analytics/analytics';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppNavigation, type ScreenProps } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { Button } from '@ui/components/Button';
import { useScreenBack } from '@ui/navigation/useScreenBack';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import {
  drugDetailsRequestedQuantitySelector,
  latestViewedNdcSelector,
  previouslyViewedNdcsSelector,
} from '../../core/selectors/drugSearch';
import { getDrugAlternatives, getDrugDetails, updatePreviouslyViewedNdcs } from '../../core/slice';
import { filterMonographDetails } from '../../core/transforms/drugTexts';
import type { DrugDetails as Details } from '../../core/types/drugs';
import { DrugInfoAccordion } from '../../records/prescription/components/DrugInfoAccordion';
import { Block } from '../drugs/Block';
import { CoverageMessages } from '../drugs/CoverageMessages';
import { DrugScreen } from '../drugs/DrugScreen';
import { EstimatedPrice } from '../drugs/EstimatedPrice';
import { QuantityForm } from '../drugs/QuantityForm';
import { SpecialtyDisclaimer, SpecialtyMedicine } from '../drugs/SpecialtyDrugDetails';
import { useComparePrices } from '../drugs/useComparePrices';

/**
 * Both specialty sections of the page use this handler, so opening the list from either one is
 * recorded as the same PDF download.
 */
const trackSpecialtyList = () => trackDownloadEvent('rx-specialty-pharmacies', 'pdf');

function Content({
  details,
  onQuantityChange,
}: {
  details: Details;
  /**
   * Must request the details again for the new quantity; Content itself keeps no copy of the
   * number.
   */
  onQuantityChange: (quantity: number) => void;
}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const quantity = useAppSelector(drugDetailsRequestedQuantitySelector);
  // The presence of the resource link decides whether the savings button is shown. When it is, the
  // comparison button steps back to the secondary style, so that the block has one primary button.
  const hasSavings = Boolean(useUserResourceLink(RX_RESOURCE_NAME.MEDICATION_CABINET_RECOMMENDATIONS));
  // This is a press handler or a falsy value; in the latter case the comparison button stays
  // visible but disabled.
  const comparePrices = useComparePrices(details.drugCode, quantity);
  // The empty default lets the accordion and filterMonographDetails work with an object when the
  // details carry no monograph.
  const { specialtyDrug, monographDetails = {} } = details;

  // The link is optional in the details. Without it no alternatives are requested here, though the
  // button that opens their screen remains.
  const alternativesLink = details._links['therapeutic-alternatives'];
  // Keyed on the link, so a render with an unchanged link sends nothing, while a drug with another
  // link triggers a new request.
  useEffect(() => {
    if (alternativesLink) dispatch(getDrugAlternatives(alternativesLink));
  }, [alternativesLink, dispatch]);

  return (
    <>
      <Block>
        <QuantityForm quantity={quantity} disabled={specialtyDrug} onUpdate={onQuantityChange} />
      </Block>
      <Block>
        <EstimatedPrice details={details} quantity={quantity} />
        {specialtyDrug ? <SpecialtyDisclaimer onOpen={trackSpecialtyList} /> : null}
        {hasSavings ? (
          <Button
            mt={4}
            buttonText={t('screens.drugDetails.findSavingsOpportunities')}
            onPress={() => navigation.navigate('SavingsOpportunities', { rxssCategory: 'recommendations' })}
          />
        ) : null}
        {specialtyDrug ? null : (
          <Button
            variant={hasSavings ? 'secondary' : 'primary'}
            buttonText={t('screens.drugDetails.comparePrices')}
            disabled={!comparePrices}
            onPress={comparePrices}
          />
        )}
      </Block>
      <Block>
        <CoverageMessages details={details} />
      </Block>
      {specialtyDrug ? (
        <Block>
          <SpecialtyMedicine onOpen={trackSpecialtyList} />
        </Block>
      ) : null}
      <Block>
        <Heading>{t('screens.drugAlternatives.title')}</Heading>
        <Paragraph>{t('screens.drugAlternatives.description')}</Paragraph>
        <Button
          variant="secondary"
          buttonText={t('screens.drugAlternatives.findAlternatives')}
          onPress={() => navigation.navigate('DrugAlternatives', { tab: 'generic' })}
        />
      </Block>
      <Column pb={24}>
        <Heading m={20} mb={12}>
          {t('screens.drugDetails.generalDrugInfo')}
        </Heading>
        <DrugInfoAccordion
          monographDetails={monographDetails}
          monographDetailsMap={filterMonographDetails(monographDetails)}
        />
      </Column>
    </>
  );
}

/** The price, coverage and general information of the drug that was viewed last. */
export function DrugDetails({ navigation }: ScreenProps<'DrugDetails'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const ndc = useAppSelector(latestViewedNdcSelector);
  // With one viewed drug the length is 1 and back behaves as usual. Picking an alternative makes
  // it 2, which turns on the handler below.
  const isAlternative = useAppSelector(previouslyViewedNdcsSelector).length > 1;
  // Remembers the drug along with the quantity, because this component stays mounted when an
  // alternative takes the drug's place. If 60 was requested for the first drug, the NDCs no longer
  // match once another is shown, and retryQuantity becomes undefined instead of 60.
  const [request, setRequest] = useState<{ ndc?: string; quantity: number }>();

  // An alternative replaces the drug on this same screen, so back leads to the list that it was picked from.
  useScreenBack(isAlternative, () => {
    // The drug being left is taken off the viewed list before navigating; otherwise it would still
    // count as viewed when the list of alternatives opens.
    if (ndc) dispatch(updatePreviouslyViewedNdcs({ ndc, addOrRemove: 'remove' }));
    navigation.navigate('DrugAlternatives', { tab: 'generic' });
  });

  const changeQuantity = (quantity: number) => {
    // Stored before the request goes out, so that a retry after a failure can repeat the same
    // quantity.
    setRequest({ ndc, quantity });
    dispatch(getDrugDetails({ ndc, quantity }));
  };

  return (
    <DrugScreen
      title={t('screens.drugDetails.title')}
      retryQuantity={request?.ndc === ndc ? request?.quantity : undefined}
    >
      {(details) => <Content details={details} onQuantityChange={changeQuantity} />}
    </DrugScreen>
  );
}
