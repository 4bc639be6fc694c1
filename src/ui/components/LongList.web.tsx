import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type PropsWithChildren, type Ref, Suspense, use, useState } from 'react';

type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> };

/** Keeps what it holds as it is, and draws nothing of it anew, until `isAwake` is true again. */
const Resting = ({ isAwake, children }: PropsWithChildren<{ isAwake: boolean }>) => {
  const [never] = useState(() => new Promise<never>(() => undefined));
  return (
    <Suspense>
      <Sleeper until={isAwake ? undefined : never}>{children}</Sleeper>
    </Suspense>
  );
};

const Sleeper = ({ until, children }: PropsWithChildren<{ until?: Promise<never> }>) =>
  until ? use(until) : children;

/**
 * A screen that another one covers has no size in the browser. The list would take its rows for empty, draw them
 * all and forget how far it was scrolled, so it rests until the screen is back.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <Resting isAwake={useIsFocused()}>
    <FlashList {...props} />
  </Resting>
);
