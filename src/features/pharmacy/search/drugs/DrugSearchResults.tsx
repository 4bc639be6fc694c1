import { memo } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { MedicationSearchPicture } from '@ui/pictures/MedicationSearchPicture';
import { Row } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import { drugSearchRecentSearchesSelector, drugSearchResultsSelector } from '../../core/selectors/drugSearch';
import { clearAllRecentSearches, removeRecentSearchItem } from '../../core/slice';
import type { DrugSearchResult } from '../../core/types/drugs';
import { SearchHint } from '../components/SearchHint';
import { useFirstRowsFirst } from '../useFirstRowsFirst';

import { DrugSearchResultItem } from './DrugSearchResultItem';

interface PickProps {
  onPick: (drug: DrugSearchResult) => void;
}

type ListProps = PickProps & { drugs: DrugSearchResult[] };

const Matches = ({ drugs, onPick }: ListProps) =>
  useFirstRowsFirst(drugs, 12).map((drug, index) => (
    <DrugSearchResultItem key={index} drugName={drug.name} onPress={() => onPick(drug)} />
  ));

function RecentSearches({ drugs, onPick }: ListProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const title = t('screens.drugPharmacySearch.drugSearch.recentSearch.label');
  const clearAll = t('screens.drugPharmacySearch.drugSearch.recentSearch.clearAll');
  return (
    <>
      <Row alignItems="center" justifyContent="space-between" pl={16} pr={8}>
        <Heading fontSize={14} lineHeight={20} flexShrink={1}>
          {title}
        </Heading>
        <Button
          variant="tertiary"
          size="$3"
          buttonText={clearAll}
          aria-label={`${clearAll} ${title}`}
          onPress={() => dispatch(clearAllRecentSearches())}
        />
      </Row>
      {drugs.map((drug) => (
        <DrugSearchResultItem
          key={drug.name}
          testID="recent-search"
          drugName={drug.name}
          onPress={() => onPick(drug)}
          onRemovePress={() => dispatch(removeRecentSearchItem(drug.name))}
        />
      ))}
    </>
  );
}

interface DrugSearchResultsProps extends PickProps {
  /** The member has focused the search field, and has searched before. */
  offersRecent: boolean;
  isTextShort: boolean;
  /** The search for the text in the field has found nothing. */
  hasNoMatch: boolean;
}

/** What is listed under the search field. Memoized, so typing doesn't render it. */
export const DrugSearchResults = memo(function DrugSearchResults({
  offersRecent,
  isTextShort,
  hasNoMatch,
  onPick,
}: DrugSearchResultsProps) {
  const { t } = useTranslation();
  const results = useAppSelector(drugSearchResultsSelector);
  const recent = useAppSelector(drugSearchRecentSearchesSelector);
  // The medicine cabinet below leaves no room for the full-size illustration.
  const isShortScreen = useAppDimensions().height < 900;

  if (results?.length) return <Matches drugs={results} onPick={onPick} />;
  if (hasNoMatch) {
    return (
      <ErrorScreen
        image={<MedicationSearchPicture />}
        imageBottomSpacing={24}
        heading={t('screens.drugPharmacySearch.drugSearch.empty.heading')}
        text={t('screens.drugPharmacySearch.drugSearch.empty.subheading')}
      />
    );
  }
  if (offersRecent) return isTextShort ? <RecentSearches drugs={recent} onPick={onPick} /> : null;
  return (
    <SearchHint
      image={<MedicationSearchPicture {...(isShortScreen && { width: 88, height: 72 })} />}
      lines={[
        t('screens.drugPharmacySearch.drugSearch.landing.line1'),
        t('screens.drugPharmacySearch.drugSearch.landing.line2'),
      ]}
    />
  );
});
