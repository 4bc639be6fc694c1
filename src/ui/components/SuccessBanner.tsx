import { CheckCircleIcon } from '@ui/icons/CheckCircleIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { AlertCloseButton, IconSquare } from './AlertRow';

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
    <Row
      role="alert"
      alignItems="flex-start"
      gap={8}
      p={12}
      borderRadius={borderRadius}
      borderWidth={1}
      bg="$toastSuccessBackground"
      borderColor="$toastSuccessBorderColor"
    >
      <IconSquare color="$toastSuccessIconBackground">
        <CheckCircleIcon size={18} color="$toastSuccessIconColor" />
      </IconSquare>
      <Column flex={1}>
        {title ? (
          <Paragraph size="$4" fontWeight="700" color="$toastSuccessTextColor">
            {title}
          </Paragraph>
        ) : null}
        <Paragraph size="$4" color="$toastSuccessTextColor">
          {description}
        </Paragraph>
      </Column>
      <AlertCloseButton color="$toastSuccessTextColor" testID="success-close-button" onPress={onPress} />
    </Row>
  </Column>
);
