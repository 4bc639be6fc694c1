import type {
  CircleProps,
  EllipseProps,
  GroupProps,
  LineProps,
  PathProps,
  PolyProps,
  RectProps,
  SvgProps,
} from './svgProps';

/** Renders plain DOM SVG elements; see svg.tsx. */
export const Svg = ({ testID, 'aria-label': label, ...props }: SvgProps) => (
  <svg
    fill="none"
    {...props}
    data-testid={testID}
    role={label === undefined ? undefined : 'img'}
    aria-label={label}
    aria-hidden={label === undefined}
    style={{ flexShrink: 0, verticalAlign: 'middle' }}
  />
);

export const G = (props: GroupProps) => <g {...props} />;
export const Path = (props: PathProps) => <path {...props} />;
export const Circle = (props: CircleProps) => <circle {...props} />;
export const Ellipse = (props: EllipseProps) => <ellipse {...props} />;
export const Line = (props: LineProps) => <line {...props} />;
export const Polygon = (props: PolyProps) => <polygon {...props} />;
export const Polyline = (props: PolyProps) => <polyline {...props} />;
export const Rect = (props: RectProps) => <rect {...props} />;
