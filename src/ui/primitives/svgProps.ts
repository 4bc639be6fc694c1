import type { PropsWithChildren } from 'react';

/** The subset of SVG props supported on both native and web. */
export interface ShapeProps {
  fill?: string;
  fillRule?: 'evenodd' | 'nonzero';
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
  style?: { marginBottom: number };
  testID?: string;
  /** Accessibility label; without one, screen readers skip the image. */
  'aria-label'?: string;
}

/** A horizontal gradient, for use as `url(#id)` in a `fill` or `stroke`. The colors' alpha is ignored. */
export interface GradientProps {
  id: string;
  left: string;
  right: string;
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
