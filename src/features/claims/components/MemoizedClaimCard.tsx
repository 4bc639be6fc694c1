import { memo, useCallback, useLayoutEffect, useRef } from 'react';

import { ClaimCard, type ClaimCardProps } from './ClaimCard';

const MemoCard = memo(ClaimCard);

/** For long lists: re-renders only when the displayed props change, but always calls the latest `onPress`. */
export function MemoizedClaimCard({ onPress, ...shown }: ClaimCardProps) {
  const latest = useRef(onPress);
  useLayoutEffect(() => {
    latest.current = onPress;
  });
  const press = useCallback(() => latest.current?.(), []);
  return <MemoCard {...shown} onPress={onPress && press} />;
}
