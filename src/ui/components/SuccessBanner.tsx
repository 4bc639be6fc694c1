import { Column } from '@ui/primitives/Box';

import { AlertLayout } from './AlertRow';
import { successStyle } from './SuccessAlert';

interface SuccessBannerProps {
  title?: string;
  description: string;
  /** Called when the close button is pressed. */
  onPress: () => void;
  borderRadius?: number;
  testID?: string;
}

/** A dismissible inline success message. */
export const SuccessBanner = ({
  title,
  description,
  onPress,
  borderRadius = 8,
  testID,
}: SuccessBannerProps) => (
  <Column testID={testID}>
    <AlertLayout
      {...successStyle}
      title={title}
      text={description}
      borderRadius={borderRadius}
      showCloseButton
      onClosePress={onPress}
      closeTestID="success-close-button"
    />
  </Column>
);
