import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { CloseIcon } from '@ui/icons/CloseIcon';
import { type BoxProps, Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import type { ColorReference } from '@ui/theme/styleReferences';

import { IconButton } from './IconButton';

/** Styles shared by the three alert rows. */
export const baseAlertStyles = StyleSheet.create({
  container: { borderRadius: 8, borderWidth: 1, width: '100%', top: -20 },
  iconSquare: { borderRadius: 8, height: 22 },
});

interface CloseButtonProps {
  color: ColorReference;
  onPress?: () => void;
  testID?: string;
}

/** Small icon with a full-size touch target. */
const AlertCloseButton = ({ color, onPress, testID }: CloseButtonProps) => {
  const { t } = useTranslation();
  return (
    <IconButton
      variant="tertiary"
      aria-label={t('controls.close')}
      testID={testID}
      width={44}
      height={44}
      m={-11}
      icon={<CloseIcon size={18} color={color} strokeWidth={2} />}
      onPress={onPress}
    />
  );
};

interface IconSquareProps {
  children: ReactNode;
  color: ColorReference;
  size?: number;
}

export const IconSquare = ({ children, color, size = 22 }: IconSquareProps) => (
  <Column
    style={[baseAlertStyles.iconSquare, { height: size }]}
    width={size}
    flexShrink={0}
    alignItems="center"
    justifyContent="center"
    bg={color}
  >
    {children}
  </Column>
);

interface AlertLayoutProps extends BoxProps {
  title?: string;
  text?: string;
  icon?: ReactNode;
  background: ColorReference;
  border: ColorReference;
  /** Color of the text and the close icon. */
  color: ColorReference;
  showCloseButton?: boolean;
  onClosePress?: () => void;
  closeTestID?: string;
}

/** Shared layout for alerts and banners: icon, title, text and close button. */
export const AlertLayout = ({
  title,
  text,
  icon,
  background,
  border,
  color,
  showCloseButton = false,
  onClosePress,
  closeTestID,
  ...props
}: AlertLayoutProps) => (
  <Row
    role="alert"
    alignItems="flex-start"
    gap={8}
    p={12}
    borderRadius={8}
    borderWidth={1}
    bg={background}
    borderColor={border}
    {...props}
  >
    {icon}
    <Column flex={1}>
      {title ? (
        <Paragraph fontWeight="700" color={color}>
          {title}
        </Paragraph>
      ) : null}
      <Paragraph color={color}>{text}</Paragraph>
    </Column>
    {showCloseButton ? <AlertCloseButton color={color} testID={closeTestID} onPress={onClosePress} /> : null}
  </Row>
);

export interface AlertProps {
  text?: string;
  showCloseButton?: boolean;
  onClosePress?: () => void;
}

/** A message as the toasts show it. */
export const AlertRow = (props: AlertLayoutProps) => (
  <AlertLayout {...props} style={baseAlertStyles.container} />
);
