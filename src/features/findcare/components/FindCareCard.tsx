import type { ReactNode } from 'react';

import { Card } from '@ui/components/Card';
import { KelvLink, KelvParagraph, KelvSuperscriptParagraph } from '@ui/components/skeletonTexts';
import { Pressable } from '@ui/primitives/Pressable';

interface FindCareCardProps {
  heading: string;
  text?: string;
  linkText: ReactNode;
  externalLink?: boolean;
  disclaimer?: string;
  onPress?: () => void;
  testID: string;
}

export const FindCareCard = ({
  heading,
  text,
  linkText,
  externalLink,
  disclaimer,
  onPress,
  testID,
}: FindCareCardProps) => (
  <Card testID={testID} containerStackProps={{ paddingVertical: 16, gap: 8 }}>
    <KelvSuperscriptParagraph role="heading" aria-level={3} fontWeight="700">
      {heading}
    </KelvSuperscriptParagraph>
    {text ? <KelvSuperscriptParagraph>{text}</KelvSuperscriptParagraph> : null}
    {typeof linkText === 'string' ? (
      <KelvLink size="$4" fontWeight="700" py={4} externalLink={externalLink} onPress={onPress}>
        {linkText}
      </KelvLink>
    ) : (
      <Pressable role="link" alignSelf="flex-start" maxWidth="100%" onPress={onPress}>
        {linkText}
      </Pressable>
    )}
    {disclaimer ? (
      <KelvParagraph size="$2" fontStyle="italic" color="$textGrayColor">
        {disclaimer}
      </KelvParagraph>
    ) : null}
  </Card>
);
