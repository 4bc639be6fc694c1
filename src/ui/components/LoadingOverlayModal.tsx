import { KeepAwake } from '@platform/keepAwake';
import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

interface LoadingOverlayModalProps {
  title?: string;
  isVisible: boolean;
  testID?: string;
}

/** Blocks interaction while an action is in progress. */
export const LoadingOverlayModal = ({
  title,
  isVisible,
  testID = 'loading-overlay-modal',
}: LoadingOverlayModalProps) => (
  <Overlay isVisible={isVisible} aria-label={title} testID={testID}>
    <OverlayCard borderRadius={10}>
      <Column p="$4" gap="$3" aria-live="polite">
        <Paragraph fontSize="$5" fontWeight="700" textAlign="center">
          {title}
        </Paragraph>
        <Spinner size="large" />
        {/* An upload can take minutes, in which nobody touches the screen. */}
        <KeepAwake />
      </Column>
    </OverlayCard>
  </Overlay>
);
