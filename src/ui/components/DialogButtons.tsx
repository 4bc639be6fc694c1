import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { Spinner } from '@ui/primitives/Spinner';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

export interface DialogButton {
  label: string;
  onPress: () => void;
  redTextLabel?: boolean;
  boldLabel?: boolean;
  /** Shows a spinner. The button keeps the focus, so its `onPress` must ignore a second press. */
  isBusy?: boolean;
}

interface DialogButtonsProps {
  buttons: DialogButton[];
  isVertical: boolean;
}

/** On the dark card only the lighter red has enough text contrast. */
export const useReadableRed = () => (useIsDarkMode() ? '$red2Dark' : '$red3');

/** A dialog's footer buttons, separated by thin dividers. */
export const DialogButtons = ({ buttons, isVertical }: DialogButtonsProps) => {
  const red = useReadableRed();
  return (
    <Column flexDirection={isVertical ? 'column' : 'row'}>
      {buttons.map(({ label, onPress, redTextLabel, boldLabel, isBusy }, index) => (
        <Pressable
          key={label}
          testID={`dialog-button-${index + 1}`}
          aria-busy={isBusy}
          onPress={onPress}
          flexDirection="row"
          gap={8}
          flexGrow={1}
          flexBasis={isVertical ? 'auto' : 0}
          minHeight={48}
          p={12}
          alignItems="center"
          justifyContent="center"
          borderColor="$cardBorderColor"
          borderTopWidth={1}
          borderLeftWidth={!isVertical && index > 0 ? 1 : 0}
        >
          {isBusy ? <Spinner size="small" /> : null}
          <Paragraph
            flexShrink={1}
            color={redTextLabel ? red : '$buttonColor'}
            fontWeight={boldLabel ? '700' : '400'}
            textAlign="center"
          >
            {label}
          </Paragraph>
        </Pressable>
      ))}
    </Column>
  );
};
