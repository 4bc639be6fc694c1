import { useEffect } from 'react';

import { saveDownload } from '@platform/storedFiles';
import { DocumentDownloadedPicture } from '@ui/pictures/DocumentDownloadedPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface PdfWebViewProps {
  /** The downloaded file. */
  path: string | null | undefined;
  message: string;
  testID?: string;
}

/** Confirms that a document has been downloaded, and on web saves it. The screen's header offers to share it. */
export const PdfWebView = ({ path, message, testID }: PdfWebViewProps) => {
  useEffect(() => {
    if (path) saveDownload(path);
  }, [path]);

  return (
    <Column flex={1} mt={25} pt={60} alignItems="center" testID={testID}>
      <DocumentDownloadedPicture width={110} height={120} />
      <Paragraph size="$5" textAlign="center" mx={20} mt={56}>
        {message}
      </Paragraph>
    </Column>
  );
};
