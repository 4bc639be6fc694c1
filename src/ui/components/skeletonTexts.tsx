import { use } from 'react';

import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';

import { Link, type LinkProps } from './Link';
import { Skeleton } from './Skeleton';
import { SkeletonContext } from './SkeletonContext';
import { SuperscriptParagraph, type SuperscriptParagraphProps } from './SuperscriptParagraph';

/** A paragraph that shimmers while its data loads. */
export const KelvParagraph = (props: ParagraphProps) => (
  <Skeleton>
    <Paragraph {...props} />
  </Skeleton>
);

export const KelvSuperscriptParagraph = (props: SuperscriptParagraphProps) => (
  <Skeleton>
    <SuperscriptParagraph {...props} />
  </Skeleton>
);

/** A link that ignores presses while its data loads. */
export const KelvLink = ({ onPress, ...props }: LinkProps) => {
  const { isLoading } = use(SkeletonContext);
  return (
    <Skeleton>
      <Link {...props} onPress={isLoading ? undefined : onPress} />
    </Skeleton>
  );
};
