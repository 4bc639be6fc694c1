import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { announceAlert } from '@ui/components/field/announce';
import '@ui/controlTexts';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { ClearButton } from './ClearButton';

interface ActiveFilterSubHeaderProps {
  /** How much of the list the filters leave. */
  label: string;
  onClearPress: () => void;
}

/** Stands above a list while filters narrow it, and takes them away. */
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
