import { Column } from '@ui/primitives/Box';

import { MessageRow } from './AlertRow';
import { successLook } from './SuccessAlert';

interface SuccessBannerProps {
  title?: string;
  description: string;
  /** The close button was pressed. */
  onPress: () => void;
  borderRadius?: number;
  testID?: string;
}

/** Says among a screen's content that something is done, until the member closes it. */
export const SuccessBanner = ({
  title,
  description,
  onPress,
  borderRadius = 8,
  testID,
}: SuccessBannerProps) => (
  <Column testID={testID}>
    <MessageRow
      {...successLook}
      title={title}
      text={description}
      borderRadius={borderRadius}
      showCloseButton
      onClosePress={onPress}
      closeTestID="success-close-button"
    />
  </Column>
);
