import { RefreshControl } from 'react-native';

export interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Pull-to-refresh on native. */
export const refreshControl = (props: RefreshProps) => <RefreshControl {...props} />;

/** Only web shows a refresh button, since it has no pull-to-refresh. */
export const refreshButton = (_props: RefreshProps): React.ReactElement | undefined => undefined;
