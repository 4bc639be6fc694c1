import { Pressable, StyleSheet, Text } from 'react-native';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { themedStyles } from '@ui/theme/themedStyles';

import { Subheading } from './Subheading';

interface ListItemProps {
  title: string;
  /** Renders a group header instead of a row. */
  isHeadline?: boolean;
  /** The row links outside the app. */
  isExternalLink?: boolean;
  onPress?: () => void;
  testId?: string;
  firstInGroup?: boolean;
}

const useStyles = themedStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    px: 20,
    mb: 1,
    backgroundColor: '$cardBackground',
    borderColor: '$cardBorderColor',
    borderBottomWidth: 1,
  },
  title: { size: '$4', color: '$color', width: '85%', pl: 10, pt: 8, pb: 12 },
});

const plain = StyleSheet.create({ first: { borderTopWidth: 1 }, pressed: { opacity: 0.6 } });

/** A menu row or group header. */
export const ListItem = ({
  title,
  isHeadline = false,
  isExternalLink = false,
  onPress,
  testId,
  firstInGroup = false,
}: ListItemProps) => {
  const styles = useStyles();
  if (isHeadline) {
    return (
      <Subheading ml={30} mt={26} mb={5} testID={testId}>
        {title}
      </Subheading>
    );
  }
  return (
    <Pressable
      role={isExternalLink ? 'link' : 'button'}
      onPress={onPress}
      testID={testId}
      style={({ pressed }) => [styles.row, firstInGroup && plain.first, pressed && plain.pressed]}
    >
      <Text style={styles.title}>{title}</Text>
      {isExternalLink ? <ExternalLinkIcon size={20} /> : <ChevronIcon />}
    </Pressable>
  );
};
