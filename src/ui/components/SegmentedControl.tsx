import { Platform } from 'react-native';

import { slugify } from '@core/utils/text';
import { Column, Row, type BoxProps } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { ColorReference } from '@ui/theme/styleReferences';

import type { SelectItem } from './FormFieldSelect';
import { choiceKeys } from './choiceKeys';

export interface SegmentedControlProps extends Omit<BoxProps, 'children' | 'height' | 'borderRadius'> {
  items?: readonly SelectItem[];
  /** The value of the active segment. */
  value?: string;
  onValueChange?: (value: string) => void;
  borderRadius?: number;
  /** Keeps the active segment selected when pressed again. Otherwise an empty string is reported. */
  disableDeactivation?: boolean;
  height?: number;
  disabled?: boolean;
  /** Style for all segments; `activeBorderColor` underlines the active one. */
  itemProps?: Omit<BoxProps, 'children'> & { activeBorderColor?: ColorReference };
  /** Style for the segment labels. */
  itemTextProps?: Omit<ParagraphProps, 'children'> & { activeColor?: ColorReference };
}

const corners = (radius: number) => ({
  borderTopStartRadius: radius,
  borderTopEndRadius: radius,
  borderBottomStartRadius: radius,
  borderBottomEndRadius: radius,
});

const minTouchTarget = 44;

/** How many characters fit side by side on a narrow phone, if each segment has one long word. */
const charactersPerRow = 32;

const longestWordOf = (items: readonly SelectItem[]) =>
  Math.max(...items.flatMap(({ label }) => label.split(/[\s-]/).map((word) => word.length)));

/** Switches between a few views of the same screen. */
export const SegmentedControl = ({
  items = [],
  value,
  onValueChange,
  backgroundColor,
  borderRadius = 8.91,
  disableDeactivation = true,
  height = 32,
  disabled = false,
  itemProps: { activeBorderColor, testID: itemTestID = 'segmented-control-item', ...itemProps } = {},
  itemTextProps: { activeColor, color, fontWeight, ...itemTextProps } = {},
  testID = 'segmented-control',
  ...props
}: SegmentedControlProps) => {
  const { isDark, isTextLarge } = useActiveTheme();
  if (items.length === 0) return null;

  const trackColor = isDark ? '$gray3Dark' : '$gray3';
  const activeIndex = items.findIndex((item) => item.value === value);
  // Drop the equal widths, and wrap to a second row rather than break words.
  const wraps = isTextLarge || longestWordOf(items) * items.length > charactersPerRow;
  // The touch target extends beyond a short control without affecting layout.
  const py = wraps ? 0 : Math.max(0, minTouchTarget - height) / 2;
  const width = wraps ? ({ flexGrow: 1, maxWidth: '100%', minHeight: minTouchTarget } as const) : { flex: 1 };

  return (
    <Row
      role="tablist"
      backgroundColor={backgroundColor || trackColor}
      {...corners(borderRadius)}
      minHeight={height}
      flexWrap={wraps ? 'wrap' : 'nowrap'}
      {...props}
      testID={testID}
    >
      {items.map((item, index) => {
        const isActive = index === activeIndex;
        return (
          <Pressable
            key={item.value}
            role="tab"
            aria-selected={isActive}
            disabled={disabled}
            {...width}
            py={py}
            my={-py}
            testID={`${itemTestID}--${slugify(item.value)}`}
            onPress={() => {
              if (!isActive) onValueChange?.(item.value);
              else if (!disableDeactivation) onValueChange?.('');
            }}
            // One tab stop; the arrow keys move between segments.
            tabIndex={Platform.OS === 'web' && index !== Math.max(0, activeIndex) ? -1 : 0}
            {...choiceKeys(() => isActive || onValueChange?.(item.value))}
          >
            <Column
              flexGrow={1}
              mx={2}
              my={2}
              justifyContent="center"
              overflow="hidden"
              {...corners(6.93)}
              backgroundColor={isActive ? (isDark ? '$color.gray4' : '$white') : trackColor}
              elevation={isActive ? 4 : 0}
              borderColor="transparent"
              {...itemProps}
              borderBottomWidth={activeBorderColor ? 3 : 1}
              borderBottomColor={(isActive && activeBorderColor) || itemProps.borderColor || 'transparent'}
            >
              <Paragraph
                size="$3"
                px={8}
                textAlign="center"
                {...itemTextProps}
                color={(isActive && activeColor) || color || '$color'}
                fontWeight={isActive ? '700' : fontWeight}
              >
                {item.label}
              </Paragraph>
            </Column>
          </Pressable>
        );
      })}
    </Row>
  );
};
