import { useTranslation } from 'react-i18next';

import { Subheading } from '@ui/components/Subheading';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

/** A button that looks like a search field; the real field is on the search screen. */
export function SearchEntry({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const title = t('screens.pharmacy.drugOrPharmacySearch');
  const placeholder = t('screens.pharmacy.search');
  return (
    <Column mx={20} mt={24} gap={12} testID="drug-and-pharmacy-search-section">
      <Subheading>{title}</Subheading>
      <Pressable
        testID="drug-and-pharmacy-search-box"
        aria-label={`${placeholder}: ${title}`}
        onPress={onPress}
        flexDirection="row"
        alignItems="center"
        gap={8}
        minHeight={48}
        px={12}
        bg="$cardBackground"
        borderColor="$cardBorderColor"
        borderWidth={1}
        borderRadius={8}
      >
        <SearchIcon color="$buttonColor" />
        <Paragraph color="$textGrayColor">{placeholder}</Paragraph>
      </Pressable>
    </Column>
  );
}
