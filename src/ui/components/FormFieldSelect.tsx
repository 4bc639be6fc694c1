import { Text, View } from 'react-native';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { FormFieldLabel } from './FormFieldLabel';
import { PopUpMenu } from './PopUpMenu';

export interface SelectItem {
  /** Display text. */
  label: string;
  /** Passed to the caller on selection; unique within the list. */
  value: string;
}

interface FormFieldSelectProps {
  value?: string;
  onValueChange: (value: string) => void;
  items: readonly SelectItem[];
  /** Shown while no item is selected. */
  placeholder?: string;
  labelText?: string;
  testID?: string;
}

const useStyles = themedStyles({
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    px: 8,
    bg: '$cardBackground',
    borderWidth: 1,
    borderColor: '$color.gray4',
    borderRadius: 8,
  },
  value: { size: '$4', color: '$color', width: '90%' },
  placeholder: { color: '$color.textGray' },
});

/** A select field that opens a dropdown menu. */
export const FormFieldSelect = ({
  value,
  onValueChange,
  items,
  placeholder,
  labelText,
  testID = '',
}: FormFieldSelectProps) => {
  const styles = useStyles();
  const chosen = value ? items.find((item) => item.value === value) : undefined;
  const text = chosen?.label ?? placeholder;
  const lines = useLineLimit(1);
  return (
    <View>
      {labelText && <FormFieldLabel labelText={labelText} testID={testID} />}
      <PopUpMenu
        aria-label={labelText ?? placeholder}
        valueText={text}
        items={items.map((item) => ({ id: item.value, title: item.label }))}
        selectedId={chosen?.value}
        onChoose={onValueChange}
      >
        <View style={styles.face}>
          <Text numberOfLines={lines} style={[styles.value, !chosen && styles.placeholder]}>
            {text}
          </Text>
          <ChevronIcon direction="down" strokeWidth={1} />
        </View>
      </PopUpMenu>
    </View>
  );
};
