import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputProps } from 'react-native';

import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Column } from '@ui/primitives/Box';
import { KeyboardRoom } from '@ui/primitives/KeyboardRoom';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { type DialogButton, DialogButtons, useReadableRed } from './DialogButtons';
import { InputFrame } from './field/InputFrame';

export type { DialogButton } from './DialogButtons';

interface DialogProps {
  isVisible?: boolean;
  title?: string;
  description?: string;
  /** With an `errorMessage`, shows it. */
  hasError?: boolean;
  errorMessage?: string;
  /** Draws a text input with these properties. */
  input?: TextInputProps;
  /** In this order. The dialog never closes by itself: each button's `onPress` decides. */
  buttons: DialogButton[];
  verticalButtons?: boolean;
  testID?: string;
}

/**
 * Escape and the phone's back action answer as the button that changes nothing: the only one, or the one that
 * says "Cancel". A dialog that has neither waits for an answer.
 */
const wayOut = (buttons: DialogButton[], cancel: string) =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ label }) => label === cancel);

/** Asks or tells the member something that can't wait. */
export const Dialog = ({
  isVisible = false,
  title,
  description,
  hasError,
  errorMessage,
  input,
  buttons,
  verticalButtons = false,
  testID = 'dialog',
}: DialogProps) => {
  const descriptionId = useId();
  const red = useReadableRed();
  const { t } = useTranslation();
  const leave = wayOut(buttons, t('components.alert.cancel'))?.onPress;
  return (
    <Overlay
      isVisible={isVisible}
      role="alertdialog"
      aria-label={title || description}
      aria-describedby={title && description ? descriptionId : undefined}
      onClose={leave}
    >
      <KeyboardRoom>
        <OverlayCard
          width={320}
          borderRadius={14}
          testID={testID}
          footer={<DialogButtons buttons={buttons} isVertical={verticalButtons || buttons.length > 2} />}
        >
          <Column p={20}>
            {title ? (
              <Heading size="$4" textAlign="center">
                {title}
              </Heading>
            ) : null}
            {description ? (
              <Paragraph id={descriptionId} textAlign="center" mt={8}>
                {description}
              </Paragraph>
            ) : null}
            {hasError && errorMessage ? (
              <Paragraph role="alert" color={red} textAlign="center" mt={20}>
                {errorMessage}
              </Paragraph>
            ) : null}
            {input ? (
              <Column mt={16}>
                <InputFrame placeholder="" aria-label={title} borderColor="$inputBorderColor" {...input} />
              </Column>
            ) : null}
          </Column>
        </OverlayCard>
      </KeyboardRoom>
    </Overlay>
  );
};
