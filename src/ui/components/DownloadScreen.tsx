import { useTranslation } from 'react-i18next';

import { shareFile } from '@platform/share';
import { ShareIcon } from '@ui/icons/ShareIcon';

import { BaseScreen } from './BaseScreen';
import { ErrorScreen } from './ErrorScreen';
import { LoadingScreen } from './LoadingScreen';
import { PdfWebView } from './PdfWebView';

interface DownloadScreenProps {
  title: string;
  /** The downloaded file. */
  path: string | null | undefined;
  isLoading: boolean;
  isError: boolean;
  successMessage: string;
  error: { heading: string; text: string };
  /** Downloads the file again, on refresh and from the error state. */
  onReload?: () => void;
  /** Prefix of the test IDs of the loading and error states. */
  testID: string;
}

/** Follows the download of a document and offers to share the file. */
export function DownloadScreen(props: DownloadScreenProps) {
  const { title, path, isLoading, isError, successMessage, error, onReload, testID } = props;
  const { t } = useTranslation();
  const sharedPath = isLoading || isError ? undefined : path;

  const content = () => {
    if (isLoading) return <LoadingScreen testID={`${testID}-loading-spinner`} />;
    if (isError) return <ErrorScreen {...error} testID={`${testID}-error-screen`} onRetry={onReload} />;
    return path ? <PdfWebView path={path} message={successMessage} /> : null;
  };

  return (
    <BaseScreen
      screenTitle={title}
      headerRight={{
        element: <ShareIcon color={sharedPath ? '$buttonColor' : '$buttonColorDisabled'} />,
        'aria-label': t('controls.share'),
        disabled: !sharedPath,
        // A canceled or failed share needs no handling: the file is unaffected.
        onPress: () => void (sharedPath && shareFile({ path: sharedPath, title }).catch(() => undefined)),
      }}
      onRefresh={onReload}
    >
      {content()}
    </BaseScreen>
  );
}
