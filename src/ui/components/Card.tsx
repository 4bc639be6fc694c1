import { type ReactNode, use } from 'react';
import { View } from 'react-native';

import { Column, type BoxProps } from '@ui/primitives/Box';
import { Pressable, type PressableProps } from '@ui/primitives/Pressable';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { SkeletonContext } from './SkeletonContext';

export interface CardProps {
  children?: ReactNode;
  /** Overrides the card's default colors, border, margins and padding. */
  containerStackProps?: Omit<BoxProps & PressableProps, 'children' | 'ref' | 'style' | 'onPress' | 'testID'>;
  /** Adds a drop shadow. */
  isElevated?: boolean;
  /** Grows to its parent's height, so that the cards of a carousel are equally tall. */
  isStretched?: boolean;
  onPress?: () => void;
  testID?: string;
}

const cardStyle: BoxProps = {
  backgroundColor: '$cardBackground',
  borderColor: '$cardBorderColor',
  borderRadius: 8,
  borderWidth: 1,
  marginHorizontal: 20,
  paddingHorizontal: 20,
  paddingVertical: 10,
};

/** For a row that shows no border. It reaches beyond its text, so that a focus ring doesn't cover it. */
export const flatCard = { marginHorizontal: -8, paddingHorizontal: 8, borderWidth: 0 };

const stretched = { flexGrow: 1 };
const lightShadow = { boxShadow: '-2px 2px 3px #46464529' };
const darkShadow = { boxShadow: '-2px 2px 3px #ffffff29' };

/** Bordered container for list and detail screens. It is a button only if it can be pressed and shows its content. */
export const Card = ({
  children,
  containerStackProps,
  isElevated = false,
  isStretched = false,
  onPress,
  testID = 'card-container',
}: CardProps) => {
  const shadow = useIsDarkMode() ? darkShadow : lightShadow;
  const { isLoading } = use(SkeletonContext);
  const inner = {
    ...cardStyle,
    ...(isElevated && shadow),
    ...(isStretched && stretched),
    ...containerStackProps,
    testID: 'card-inner-container',
    children,
  };
  return (
    <View testID={testID} style={isStretched && stretched}>
      {onPress && !isLoading ? <Pressable {...inner} onPress={onPress} /> : <Column {...inner} />}
    </View>
  );
};
