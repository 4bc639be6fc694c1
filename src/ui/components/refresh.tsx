import { RefreshControl } from 'react-native';

export interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** On phones the member pulls the screen down to load it again. */
export const refreshControl = (props: RefreshProps) => <RefreshControl {...props} />;

/** Only the browser, which knows no pulling, shows a button for it. */
export const refreshButton = (_props: RefreshProps): React.ReactElement | undefined => undefined;
