import { useTranslation } from 'react-i18next';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { Pressable, type PressableProps } from '@ui/primitives/Pressable';

export interface SheetHandleProps {
  handleContainerProps?: Omit<PressableProps, 'children'>;
  handleProps?: BoxProps;
}

interface Props extends SheetHandleProps {
  /** Alternative to dragging: the press handler, and whether it closes the sheet. */
  onPress?: () => void;
  closes: boolean;
  testID: string;
}

/** The sheet's drag handle. */
export const SheetHandle = ({ handleContainerProps, handleProps, onPress, closes, testID }: Props) => {
  const { t } = useTranslation();
  return (
    <Pressable
      testID={`${testID}-handle-container`}
      role={onPress ? 'button' : 'none'}
      aria-label={onPress && t(closes ? 'controls.close' : 'controls.resizeSheet')}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={8}
      my={8}
      {...handleContainerProps}
    >
      <Column
        testID={`${testID}-handle`}
        backgroundColor="$gray3"
        height={4}
        width={35}
        borderRadius={2}
        mx="auto"
        my={8}
        {...handleProps}
      />
    </Pressable>
  );
};
