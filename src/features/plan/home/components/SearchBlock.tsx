import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { TextInput } from '@ui/components/TextInput';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column } from '@ui/primitives/Box';

const discardText = () => undefined;

/** There is no search behind the field yet, which is why its flag is off. */
export function SearchBlock() {
  const { t } = useTranslation();
  const hasField = useFeatureFlag(FEATURE_FLAGS.SHOW_DASHBOARD_SEARCH_BAR);
  return (
    <Column px={20} pt={16} pb={hasField ? 12 : 0}>
      {hasField && (
        <TextInput
          inputName="HomeSearch"
          placeholderText={t('screens.home.searchPlaceholder')}
          leftIcon={<SearchIcon color="$searchTextIconColor" />}
          value=""
          onChange={discardText}
        />
      )}
    </Column>
  );
}
