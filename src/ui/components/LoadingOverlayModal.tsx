import { Overlay } from '@ui/overlay/Overlay';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

interface LoadingOverlayModalProps {
  title?: string;
  isVisible: boolean;
  testID?: string;
}

/** Keeps the member from pressing anything while an action runs. */
export const LoadingOverlayModal = ({
  title,
  isVisible,
  testID = 'loading-overlay-modal',
}: LoadingOverlayModalProps) => (
  <Overlay isVisible={isVisible} aria-label={title} testID={testID}>
    <Column
      alignSelf="center"
      m="$3"
      p="$4"
      gap="$3"
      borderRadius={10}
      bg="$cardBackground"
      aria-live="polite"
    >
      <Paragraph fontSize="$5" fontWeight="700" textAlign="center">
        {title}
      </Paragraph>
      <Spinner size="large" />
    </Column>
  </Overlay>
);
