import { Heading } from '@ui/primitives/Paragraph';

const hidden = { position: 'absolute', opacity: 0, pointerEvents: 'none' } as const;

/** Gives screen readers the title of a screen that shows none. */
export const HiddenTitle = ({ children }: { children: string }) => (
  <Heading level={1} fontSize={12} style={hidden}>
    {children}
  </Heading>
);
