import { Pressable, type PressableProps, View } from 'react-native';

import { themedStyles } from '@ui/theme/themedStyles';

import { choiceKeys } from './choiceKeys';
import { SwitchThumb } from './switch/SwitchThumb';

interface SwitchProps extends Omit<PressableProps, 'children' | 'style' | 'onPress' | 'testID'> {
  checked: boolean;
  onCheckedChange: (checked: boolean) => void;
  /** Accessibility label; adjacent text isn't associated with the switch. */
  'aria-label': string;
  variant?: 'md' | 'lg';
  testID?: string;
}

const sizes = {
  md: { width: 38, height: 24, thumb: 20 },
  lg: { width: 50, height: 30, thumb: 26 },
};

const minTouchTarget = 44;

const useStyles = themedStyles({
  track: { borderWidth: 1, borderRadius: 20, justifyContent: 'center' },
  on: { bg: '$switchCheckedColor', borderColor: '$switchCheckedColor' },
  off: { bg: '$switchUncheckedColor', borderColor: '$switchUncheckedColor' },
});

export const Switch = ({
  checked,
  onCheckedChange,
  variant = 'lg',
  testID = 'switch',
  ...props
}: SwitchProps) => {
  const styles = useStyles();
  const { width, height, thumb } = sizes[variant] ?? sizes.lg;
  // The touch target extends beyond the switch without affecting layout.
  const px = Math.max(0, minTouchTarget - width) / 2;
  const py = (minTouchTarget - height) / 2;
  const toggle = () => onCheckedChange(!checked);
  return (
    <Pressable
      role="switch"
      aria-checked={checked}
      {...props}
      testID={testID}
      onPress={toggle}
      {...choiceKeys(toggle)}
      style={{
        paddingHorizontal: px,
        marginHorizontal: -px,
        paddingVertical: py,
        marginVertical: -py,
        opacity: props.disabled ? 0.5 : 1,
      }}
    >
      <View style={[styles.track, checked ? styles.on : styles.off, { width, height }]}>
        <SwitchThumb
          size={thumb}
          offset={checked ? width - thumb - 3 : 1}
          testID={`${testID}-thumb--${checked ? 'on' : 'off'}`}
        />
      </View>
    </Pressable>
  );
};
