import { type ReactElement, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { themedStyles } from '@ui/theme/themedStyles';

import { Button } from './Button';
import { Card } from './Card';

interface ExpandableCardProps {
  heading?: string;
  /** Always shown. Without it the card is open and can't be closed. */
  mainContent?: ReactElement | null;
  /** Shown while the card is open. */
  innerContent?: ReactElement | null;
  expandButtonText: string;
  collapseButtonText: string;
}

const useStyles = themedStyles({
  heading: {
    bg: '$expandableCardContent',
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
    px: 16,
    py: 8,
  },
  headingText: { fontSize: 16, lineHeight: 24, fontWeight: '700', color: '$color.white' },
  content: { mt: 12 },
  toggle: { borderTopWidth: 1, borderColor: '$cardBorderColor' },
  circle: {
    position: 'absolute',
    bottom: -15,
    alignSelf: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    bg: '$cardBackground',
    borderColor: '$expandableCardContent',
  },
});

/** A card with collapsible content. */
export const ExpandableCard = ({
  heading,
  mainContent,
  innerContent,
  expandButtonText,
  collapseButtonText,
}: ExpandableCardProps) => {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(!mainContent);
  if (!mainContent && !isOpen) setIsOpen(true);
  if (!mainContent && !innerContent) return null;

  const toggle = () => setIsOpen(!isOpen);
  return (
    <Card
      containerStackProps={{
        borderRadius: 8,
        paddingHorizontal: 0,
        paddingVertical: 0,
        overflow: mainContent ? 'visible' : 'hidden',
      }}
    >
      {heading && (
        <View testID="expandable-card-heading" style={styles.heading}>
          <Text role="heading" aria-level={3} style={styles.headingText}>
            {heading}
          </Text>
        </View>
      )}
      <View style={styles.content}>
        {mainContent && <View testID="expandable-card-main">{mainContent}</View>}
        <View testID="expandable-card-inner">{isOpen && innerContent}</View>
        {mainContent && innerContent && (
          <View style={styles.toggle}>
            <Button
              variant="tertiary"
              size="$3"
              buttonTextProps={{ fontWeight: '700' }}
              height={54}
              pb={10}
              mb={2}
              buttonText={isOpen ? collapseButtonText : expandButtonText}
              aria-expanded={isOpen}
              onPress={toggle}
            />
            <Pressable aria-hidden accessible={false} tabIndex={-1} style={styles.circle} onPress={toggle}>
              <ChevronIcon direction={isOpen ? 'up' : 'down'} size={18} color="$expandableCardContent" />
            </Pressable>
          </View>
        )}
      </View>
    </Card>
  );
};
