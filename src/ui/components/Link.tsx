import { type ReactNode, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { ExternalLinkIcon } from '@ui/icons/ExternalLinkIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

export interface LinkProps extends Omit<ParagraphProps, 'onPress'> {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  underline?: boolean;
  /** Marks a link that leaves the app with an external link icon. */
  externalLink?: boolean;
  /** Renders inline with the surrounding text instead of in its own row. */
  inline?: boolean;
  /** For an inline link: lets a browser show and copy its URL, and open it in another tab. `onPress` still opens it. */
  href?: string;
}

type LinkStyleProps = Pick<LinkProps, 'color' | 'disabled' | 'underline'>;

const linkStyle = (
  { color = '$buttonColor', disabled, underline }: LinkStyleProps,
  isPressed: boolean,
): ParagraphProps => ({
  color: disabled ? '$cardBorderColor' : isPressed ? '$needAssistanceBannerBorderColor' : color,
  ...(underline && { textDecorationLine: 'underline' }),
});

const ExternalLinkMarker = ({ disabled }: Pick<LinkProps, 'disabled'>) => (
  <ExternalLinkIcon
    size={16}
    color={disabled ? '$cardBorderColor' : '$buttonColor'}
    testID="external-link-icon"
  />
);

/** The props of React Native Web for an anchor. Phones ignore them. */
const anchor = (href: string) => ({
  href,
  hrefAttrs: { target: /^http/i.test(href) ? 'blank' : undefined, rel: 'noopener noreferrer' },
});

const InlineLink = ({
  children,
  onPress,
  disabled,
  color,
  underline,
  externalLink,
  href,
  ...text
}: LinkProps) => {
  const [isPressed, setIsPressed] = useState(false);
  const press = (event: GestureResponderEvent) => {
    // Otherwise the browser would open the URL, too.
    event.preventDefault();
    onPress?.();
  };
  const { textDecorationLine, ...rest } = linkStyle({ color, disabled, underline }, isPressed);
  return (
    <Span
      role="link"
      {...(href && anchor(href))}
      aria-disabled={disabled}
      onPress={disabled || !onPress ? undefined : press}
      onPressIn={() => setIsPressed(!disabled)}
      onPressOut={() => setIsPressed(false)}
      fontSize="$3"
      {...text}
      {...rest}
    >
      {/* The underline covers the text only, not the icon. */}
      <Span textDecorationLine={textDecorationLine}>{children}</Span>
      {externalLink ? (
        <>
          {'\u00a0'}
          <ExternalLinkMarker disabled={disabled} />
        </>
      ) : null}
    </Span>
  );
};

/** A text link: `<Link onPress={open}>{t('…')}</Link>`. */
export const Link = ({ inline = false, ...props }: LinkProps) => {
  if (inline) return <InlineLink {...props} />;
  const { children, onPress, disabled = false, color, underline, externalLink, ...text } = props;
  return (
    // A parent column stretches the row, but only the link itself should be pressable.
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
            <Paragraph
              size="$3"
              flexShrink={1}
              {...text}
              {...linkStyle({ color, disabled, underline }, pressed)}
            >
              {children}
            </Paragraph>
            {externalLink ? <ExternalLinkMarker disabled={disabled} /> : null}
          </>
        )}
      </Pressable>
    </Row>
  );
};
