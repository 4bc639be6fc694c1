import { Badge } from '@ui/components/Badge';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { LongList } from '@ui/components/LongList';

const claims = Array.from({ length: 1000 }, (_, index) => index + 1);

const Claim = ({ item }: { item: number }) => (
  <Card containerStackProps={{ mb: 12 }} onPress={() => undefined}>
    <Badge variant={item % 3 ? 'success' : 'warning'} label={item % 3 ? 'Paid' : 'In review'} />
    <CardDetailItem label="Claim:" value={item} />
    <CardDetailItem label="Provider:" value="Lakeside Family Medicine" />
    <CardDetailItem label="You may owe:" value={`$${item}.00`} />
  </Card>
);

/** A list the size of the longest real member list. */
export const ListGallery = () => (
  <BaseScreen screenTitle="list" embedInScrollView={false}>
    <LongList data={claims} keyExtractor={String} renderItem={Claim} testID="long-list" />
  </BaseScreen>
);
