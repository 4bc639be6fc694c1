import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from './Link';
import { Skeleton } from './Skeleton';
import { SpreadRow } from './SpreadRow';
import { Subheading } from './Subheading';

interface SectionProps {
  heading: string;
  linkText?: string;
  onPressLink?: () => void;
  children?: ReactNode;
  testID?: string;
  headingTestID?: string;
  linkTestID?: string;
}

/** A titled section. Pass `linkText` and `onPressLink` to show a link next to the title. */
export const Section = ({
  heading,
  linkText,
  onPressLink,
  children,
  testID,
  headingTestID,
  linkTestID,
}: SectionProps) => (
  <View testID={testID} style={styles.section}>
    <SpreadRow alignItems="center" columnGap={16} mx={20} mb={16}>
      <Skeleton flexShrink={1}>
        <Subheading flexShrink={1} testID={headingTestID}>
          {heading}
        </Subheading>
      </Skeleton>
      {linkText && onPressLink && (
        <Skeleton>
          <Link fontSize={16} fontWeight="700" onPress={onPressLink} testID={linkTestID}>
            {linkText}
          </Link>
        </Skeleton>
      )}
    </SpreadRow>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { flexGrow: 1, marginBottom: 32 },
});
