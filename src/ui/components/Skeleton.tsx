import { createElement, type ReactElement, use } from 'react';
import type { DimensionValue } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { BoxStyleProps } from '@ui/primitives/styleProps';

import { BaseSkeleton, type BaseSkeletonProps } from './BaseSkeleton';
import { SkeletonContext } from './SkeletonContext';

export interface SkeletonProps extends Omit<BaseSkeletonProps, 'children'> {
  children: ReactElement<BoxStyleProps>;
}

/** Percentage sizes apply only to the outer container; the inner one fills it. */
const inner = (size: DimensionValue | undefined) =>
  typeof size === 'string' && size.endsWith('%') ? '100%' : size;

/**
 * Renders its child, or a shimmer in the child's shape while `SkeletonContext` is loading. The child's left
 * and bottom margins stay outside the shimmer to avoid a layout shift when loading ends.
 */
export const Skeleton = ({ children, variant, radius, show, testID, ...box }: SkeletonProps) => {
  const { isLoading } = use(SkeletonContext);
  if (!isLoading) return children;
  const { ml, mb, ...childProps } = children.props;
  return (
    <Column ml={ml} mb={mb} {...box} testID={testID}>
      <BaseSkeleton
        variant={variant}
        radius={radius}
        show={show}
        width={inner(box.width)}
        height={inner(box.height)}
      >
        {createElement(children.type, childProps)}
      </BaseSkeleton>
    </Column>
  );
};
