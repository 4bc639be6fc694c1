import type { PropsWithChildren } from 'react';

/** What drawings may use: the part of vector drawing that phones and browser share. */
export interface ShapeProps {
  fill?: string;
  fillRule?: 'evenodd' | 'nonzero';
  clipRule?: 'evenodd' | 'nonzero';
  clipPath?: string;
  fillOpacity?: number;
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'butt' | 'round' | 'square';
  strokeLinejoin?: 'miter' | 'round' | 'bevel';
  strokeOpacity?: number;
  strokeDasharray?: string;
  opacity?: number;
  transform?: string;
}

export interface SvgProps extends PropsWithChildren<ShapeProps> {
  width: number | string;
  height: number | string;
  viewBox: string;
  testID?: string;
  /** Says what the picture shows; without it screen readers pass over the picture. */
  'aria-label'?: string;
}

export type GroupProps = PropsWithChildren<ShapeProps>;
export type PathProps = ShapeProps & { d: string };
export type CircleProps = ShapeProps & { cx: number; cy: number; r: number };
export type EllipseProps = ShapeProps & { cx: number; cy: number; rx: number; ry: number };
export type LineProps = ShapeProps & { x1: number; y1: number; x2: number; y2: number };
export type PolyProps = ShapeProps & { points: string };
export type RectProps = ShapeProps & {
  x?: number;
  y?: number;
  width: number;
  height: number;
  rx?: number;
};
