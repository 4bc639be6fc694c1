import { memo, useCallback, useLayoutEffect, useRef } from 'react';

import { ClaimCard, type ClaimCardProps } from './ClaimCard';

const CardByItsValues = memo(ClaimCard);

/** For long lists: drawn again only when it shows something else, though it always calls the latest `onPress`. */
export function MemoizedClaimCard({ onPress, ...shown }: ClaimCardProps) {
  const latest = useRef(onPress);
  useLayoutEffect(() => {
    latest.current = onPress;
  });
  const press = useCallback(() => latest.current?.(), []);
  return <CardByItsValues {...shown} onPress={onPress && press} />;
}
