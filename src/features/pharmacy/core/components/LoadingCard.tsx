import { Card } from '@ui/components/Card';
import { LoadingScreen } from '@ui/components/LoadingScreen';

/** `minHeight` reserves the space of the content that will replace it. */
export const LoadingCard = ({ testID, minHeight = 120 }: { testID: string; minHeight?: number }) => (
  <Card containerStackProps={{ minHeight }}>
    <LoadingScreen testID={testID} />
  </Card>
);
