import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@ui/components/Card';
import { LongList } from '@ui/components/LongList';

interface CardListProps<Item> {
  items: readonly Item[];
  Content: ComponentType<Item>;
}

const styles = StyleSheet.create({ row: { paddingVertical: 8 } });
const frame = { paddingVertical: 16, gap: 12 };

/** A card for each item. */
export const CardList = <Item extends object>({ items, Content }: CardListProps<Item>) => (
  <LongList
    data={items.map((fields, index) => ({ fields, index }))}
    paddingVertical={8}
    renderItem={({ item }) => (
      <View style={styles.row} testID={`my-health-history-card-${item.index}`}>
        <Card containerStackProps={frame}>
          <Content {...item.fields} />
        </Card>
      </View>
    )}
  />
);
