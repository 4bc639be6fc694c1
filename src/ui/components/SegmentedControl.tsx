import { slugify } from '@core/utils/text';
import { Column, Row, type BoxProps } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useActiveTheme } from '@ui/theme/ThemeProvider';
import type { ColorReference } from '@ui/theme/styleReferences';

import type { SelectItem } from './FormFieldSelect';
import { segmentKeys } from './segments/segmentKeys';

export interface SegmentedControlProps extends Omit<BoxProps, 'children' | 'height' | 'borderRadius'> {
  items?: readonly SelectItem[];
  /** The value of the active segment. */
  value?: string;
  onValueChange?: (value: string) => void;
  borderRadius?: number;
  /** A press on the active segment leaves it active. Otherwise it reports the empty text. */
  disableDeactivation?: boolean;
  height?: number;
  disabled?: boolean;
  /** The look of every segment; with `activeBorderColor` a line stands under the active one. */
  itemProps?: Omit<BoxProps, 'children'> & { activeBorderColor?: ColorReference };
  /** The look of every segment's text. */
  itemTextProps?: Omit<ParagraphProps, 'children'> & { activeColor?: ColorReference };
}

const corners = (radius: number) => ({
  borderTopStartRadius: radius,
  borderTopEndRadius: radius,
  borderBottomStartRadius: radius,
  borderBottomEndRadius: radius,
});

const smallestTarget = 44;

/** Chooses one of a few views of the same screen. */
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

  const ground = isDark ? '$gray3Dark' : '$gray3';
  const activeIndex = items.findIndex((item) => item.value === value);
  // The area to touch is higher than a low control and takes no room from its neighbours.
  const py = isTextLarge ? 0 : Math.max(0, smallestTarget - height) / 2;
  // Large texts need whole words more than segments of one width, and go on in a second row.
  const width = isTextLarge
    ? ({ flexGrow: 1, maxWidth: '100%', minHeight: smallestTarget } as const)
    : { flex: 1 };

  return (
    <Row
      role="tablist"
      backgroundColor={backgroundColor || ground}
      {...corners(borderRadius)}
      minHeight={height}
      flexWrap={isTextLarge ? 'wrap' : 'nowrap'}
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
            {...segmentKeys(items, index, activeIndex, onValueChange)}
          >
            <Column
              flex={1}
              mx={2}
              my={2}
              justifyContent="center"
              overflow="hidden"
              {...corners(6.93)}
              backgroundColor={isActive ? (isDark ? '$color.gray4' : '$white') : ground}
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
