import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputProps } from 'react-native';

import { Overlay } from '@ui/overlay/Overlay';
import { OverlayCard } from '@ui/overlay/OverlayCard';
import { Column } from '@ui/primitives/Box';
import { KeyboardInset } from '@ui/primitives/KeyboardInset';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { type DialogButton, DialogButtons, useReadableRed } from './DialogButtons';
import { InputFrame } from './field/InputFrame';

export type { DialogButton } from './DialogButtons';

interface DialogProps {
  isVisible?: boolean;
  title?: string;
  description?: string;
  /** Shows `errorMessage`, if there is one. */
  hasError?: boolean;
  errorMessage?: string;
  /** Renders a text input with these props. */
  input?: TextInputProps;
  /** Rendered in order. The dialog never closes itself; that is up to each button's `onPress`. */
  buttons: DialogButton[];
  verticalButtons?: boolean;
  testID?: string;
}

/**
 * Escape and the Android back action trigger the only button, or the "Cancel" button. If there is neither,
 * the dialog can't be dismissed that way.
 */
const dismissButtonOf = (buttons: DialogButton[], cancel: string) =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ label }) => label === cancel);

/** A modal dialog for urgent prompts and messages. */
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
  const leave = dismissButtonOf(buttons, t('components.alert.cancel'))?.onPress;
  return (
    <Overlay
      isVisible={isVisible}
      role="alertdialog"
      aria-label={title || description}
      aria-describedby={title && description ? descriptionId : undefined}
      onClose={leave}
    >
      <KeyboardInset>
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
      </KeyboardInset>
    </Overlay>
  );
};
