import { createElement, type ReactElement, use } from 'react';
import type { DimensionValue } from 'react-native';

import { Column } from '@ui/primitives/Box';
import type { BoxStyleProps } from '@ui/primitives/styleProps';

import { BaseSkeleton, type BaseSkeletonProps } from './BaseSkeleton';
import { SkeletonContext } from './SkeletonContext';

export interface SkeletonProps extends Omit<BaseSkeletonProps, 'children'> {
  children: ReactElement<BoxStyleProps>;
}

/** A share of the parent is taken once, by the outer block. */
const inner = (size: DimensionValue | undefined) =>
  typeof size === 'string' && size.endsWith('%') ? '100%' : size;

/**
 * Draws its one child, or a shimmer of the child's shape while the surrounding `SkeletonContext` is loading. The
 * space left of and below the child stays outside the shimmer, so that nothing jumps when loading ends.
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
