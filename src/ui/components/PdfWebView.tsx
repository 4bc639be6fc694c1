import { DocumentDownloadedPicture } from '@ui/pictures/DocumentDownloadedPicture';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface PdfWebViewProps {
  message: string;
  testID?: string;
}

/** Confirms that a document has been downloaded; the screen's header offers to share it. */
export const PdfWebView = ({ message, testID }: PdfWebViewProps) => (
  <Column flex={1} mt={25} pt={60} alignItems="center" testID={testID}>
    <DocumentDownloadedPicture width={110} height={120} />
    <Paragraph size="$5" textAlign="center" mx={20} mt={56}>
      {message}
    </Paragraph>
  </Column>
);
