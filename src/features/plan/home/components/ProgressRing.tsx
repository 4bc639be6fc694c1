import { useId, type ReactNode } from 'react';

import { Column } from '@ui/primitives/Box';
import { Circle, Gradient, Svg } from '@ui/primitives/svg';

interface ProgressRingProps {
  /** From 0 to 1. */
  ratio: number;
  size: number;
  strokeWidth: number;
  trackColor: string;
  startColor: string;
  endColor: string;
  /** Centered in the ring. */
  children: ReactNode;
}

/** Fills clockwise from the top. Decorative: the caller provides the text alternative. */
export function ProgressRing({
  ratio,
  size,
  strokeWidth,
  trackColor,
  startColor,
  endColor,
  children,
}: ProgressRingProps) {
  const gradientId = `ring${useId().replace(/\W/g, '')}`;
  const center = size / 2;
  const circle = { cx: center, cy: center, r: center - strokeWidth / 2, strokeWidth };
  const circumference = 2 * Math.PI * circle.r;
  return (
    <Column width={size} height={size} alignItems="center" justifyContent="center" testID="progress-ring">
      <Column position="absolute">
        <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
          {/* A circle's stroke starts at its right edge, which the rotation moves to the top. */}
          <Gradient id={gradientId} left={endColor} right={startColor} />
          <Circle {...circle} stroke={trackColor} strokeOpacity={0.5} />
          {ratio > 0 && (
            <Circle
              {...circle}
              stroke={`url(#${gradientId})`}
              strokeLinecap="round"
              strokeDasharray={`${ratio * circumference} ${circumference}`}
              transform={`rotate(-90 ${center} ${center})`}
            />
          )}
        </Svg>
      </Column>
      {children}
    </Column>
  );
}
