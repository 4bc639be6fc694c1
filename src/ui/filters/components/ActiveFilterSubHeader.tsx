import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { announceAlert } from '@ui/components/field/announce';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { ClearButton } from './ClearButton';

interface ActiveFilterSubHeaderProps {
  /** Describes how many results match the filters. */
  label: string;
  onClearPress: () => void;
}

/** Shown above a filtered list, with a button that clears the filters. */
export const ActiveFilterSubHeader = ({ label, onClearPress }: ActiveFilterSubHeaderProps) => {
  const { t } = useTranslation();
  useEffect(() => announceAlert(label), [label]);
  return (
    <Row
      alignItems="center"
      gap="$1"
      px="$2"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <ClearButton aria-label={t('controls.clearFilters')} onPress={onClearPress} />
      <Paragraph role="status" size="$3" color="$textGrayColor" flex={1} py="$1">
        {label}
      </Paragraph>
    </Row>
  );
};
