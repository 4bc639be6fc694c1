import { StyleSheet, View } from 'react-native';

import { useTheme } from '@ui/theme/ThemeProvider';

interface PageDotsProps {
  activePage: number;
  totalPageCount: number;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.3 },
  active: { width: 20, opacity: 1 },
});

export const PageDots = ({ activePage, totalPageCount }: PageDotsProps) => {
  const { activePagination } = useTheme();
  return (
    <View style={styles.row}>
      {Array.from({ length: totalPageCount }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: activePagination },
            index + 1 === activePage && styles.active,
          ]}
        />
      ))}
    </View>
  );
};
