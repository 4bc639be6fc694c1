import { createContext, type ReactNode, useContext } from 'react';
import { useTranslation } from 'react-i18next';

import { BrandLogo } from '@ui/pictures/BrandMark';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { resizeToScale } from '../cardSize';
import type { CostShare } from '../types';

type LabelKey = keyof CostShare | 'subscriberName' | 'idNumber' | 'groupNumber' | 'rxBIN' | 'rxPCN';

export const CardWidthContext = createContext(0);

export function useScale() {
  const cardWidth = useContext(CardWidthContext);
  return (size: number) => resizeToScale(size, cardWidth);
}

/** Providers read the card, so its labels are English in every language. */
export function useCardLabel() {
  const { t } = useTranslation();
  return (key: LabelKey, val?: string) => t(`screens.idCards.tempId.${key}`, { lng: 'en', val });
}

interface CardTextProps {
  size?: number;
  isBold?: boolean;
  children?: string;
}

/** Like print, it ignores the theme and the system's text size. */
export function CardText({ size = 9, isBold, children }: CardTextProps) {
  const fontSize = useScale()(size);
  return (
    <Paragraph
      allowFontScaling={false}
      color="$black"
      fontWeight={isBold ? '700' : '400'}
      flexShrink={1}
      style={{ fontSize, lineHeight: fontSize * 1.4 }}
    >
      {children}
    </Paragraph>
  );
}

export function CardLogo({ width, height }: { width: number; height: number }) {
  const scale = useScale();
  return <BrandLogo width={scale(width)} height={scale(height)} />;
}

/** Equal columns, one per child. An empty child keeps its place. */
export function CardColumns({ children, gap = 0 }: { children: ReactNode[]; gap?: number }) {
  const scale = useScale();
  return (
    <Row gap={scale(gap)}>
      {children.map((column, index) => (
        <Column key={index} flex={1}>
          {column}
        </Column>
      ))}
    </Row>
  );
}

export function IdCardSeparator() {
  const scale = useScale();
  return (
    <Row gap={scale(16)} py={scale(2)}>
      <Separator flex={1} borderColor="$gray4" />
      <Separator flex={1} borderColor="$gray4" />
    </Row>
  );
}

export function IdCardKeyValueDisplay({ label, value }: { label: LabelKey; value?: string }) {
  const labelOf = useCardLabel();
  return (
    <Column>
      <CardText>{labelOf(label)}</CardText>
      <CardText isBold>{value}</CardText>
    </Column>
  );
}

export function IdCardCostShare({ label, values = [] }: { label: LabelKey; values?: string[] }) {
  const labelOf = useCardLabel();
  if (values.length === 0) return null;
  return (
    <Column>
      <CardText size={7} isBold>
        {labelOf(label)}
      </CardText>
      {values.map((value, index) => (
        <CardText key={index} size={6}>
          {value}
        </CardText>
      ))}
    </Column>
  );
}
