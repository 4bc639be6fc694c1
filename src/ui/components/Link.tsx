import { type ReactNode, useState } from 'react';

import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import { linkKeys } from './linkKeys';

export interface LinkProps extends Omit<ParagraphProps, 'onPress'> {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  underline?: boolean;
  /** Leads out of the application; an icon says so. */
  externalLink?: boolean;
  /** Flows in the surrounding text instead of forming a row of its own. */
  inline?: boolean;
}

type LinkLook = Pick<LinkProps, 'color' | 'disabled' | 'underline'>;

const look = (
  { color = '$buttonColor', disabled, underline }: LinkLook,
  isPressed: boolean,
): ParagraphProps => ({
  color: disabled ? '$cardBorderColor' : isPressed ? '$needAssistanceBannerBorderColor' : color,
  ...(underline && { textDecorationLine: 'underline' }),
});

const ExternalMark = ({ disabled }: Pick<LinkProps, 'disabled'>) => (
  <ExternalLinkIcon
    size={16}
    color={disabled ? '$cardBorderColor' : '$buttonColor'}
    testID="external-link-icon"
  />
);

const InlineLink = ({ children, onPress, disabled, color, underline, externalLink, ...text }: LinkProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const press = disabled ? undefined : onPress;
  const { textDecorationLine, ...rest } = look({ color, disabled, underline }, isPressed);
  return (
    <Span
      role="link"
      aria-disabled={disabled}
      onPress={press}
      onPressIn={() => setIsPressed(!disabled)}
      onPressOut={() => setIsPressed(false)}
      {...linkKeys(press)}
      fontSize="$3"
      {...text}
      {...rest}
    >
      {/* The line ends with the words, before the icon. */}
      <Span textDecorationLine={textDecorationLine}>{children}</Span>
      {externalLink ? (
        <>
          {'\u00a0'}
          <ExternalMark disabled={disabled} />
        </>
      ) : null}
    </Span>
  );
};

/** A text that leads somewhere: `<Link onPress={open}>{t('…')}</Link>`. */
export const Link = ({ inline = false, ...props }: LinkProps) => {
  if (inline) return <InlineLink {...props} />;
  const { children, onPress, disabled = false, color, underline, externalLink, ...text } = props;
  return (
    // A column stretches the row, but a press beside the words opens nothing.
    <Row>
      <Pressable
        role="link"
        disabled={disabled}
        onPress={onPress}
        pressedOpacity={1}
        flexDirection="row"
        flexShrink={1}
        alignItems="center"
        gap={4}
      >
        {({ pressed }) => (
          <>
            <Paragraph size="$3" flexShrink={1} {...text} {...look({ color, disabled, underline }, pressed)}>
              {children}
            </Paragraph>
            {externalLink ? <ExternalMark disabled={disabled} /> : null}
          </>
        )}
      </Pressable>
    </Row>
  );
};
