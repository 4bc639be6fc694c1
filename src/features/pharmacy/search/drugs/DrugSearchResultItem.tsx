import { useTranslation } from 'react-i18next';

import { IconButton } from '@ui/components/IconButton';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface DrugSearchResultItemProps {
  drugName: string;
  onPress: () => void;
  /** Makes the row a recent search, with a remove button instead of the arrow. */
  onRemovePress?: () => void;
  testID?: string;
}

export const rowHeight = 52;

export function DrugSearchResultItem({
  drugName,
  onPress,
  onRemovePress,
  testID = 'drug-search-result',
}: DrugSearchResultItemProps) {
  const { t } = useTranslation();
  return (
    <Row
      minHeight={rowHeight}
      alignItems="center"
      bg="$cardBackground"
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <Pressable
        testID={testID}
        onPress={onPress}
        flex={1}
        alignSelf="stretch"
        flexDirection="row"
        alignItems="center"
        gap={8}
        px={16}
        py={12}
      >
        <Paragraph flex={1}>{drugName}</Paragraph>
        {onRemovePress ? null : <ChevronIcon />}
      </Pressable>
      {onRemovePress ? (
        <IconButton
          variant="tertiary"
          testID={`${testID}-remove`}
          aria-label={t('controls.remove', { name: drugName })}
          icon={<CloseIcon size={20} color="$textGrayColor" />}
          onPress={onRemovePress}
        />
      ) : null}
    </Row>
  );
}
