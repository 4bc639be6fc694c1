import type {
  CircleProps,
  EllipseProps,
  GradientProps,
  GroupProps,
  LineProps,
  PathProps,
  PolyProps,
  RectProps,
  SvgProps,
} from './svgProps';

/** Renders plain DOM SVG elements; see svg.tsx. */
export const Svg = ({ testID, 'aria-label': label, style, ...props }: SvgProps) => (
  <svg
    fill="none"
    {...props}
    data-testid={testID}
    role={label === undefined ? undefined : 'img'}
    aria-label={label}
    aria-hidden={label === undefined}
    style={{ flexShrink: 0, verticalAlign: 'middle', ...style }}
  />
);

export const G = (props: GroupProps) => <g {...props} />;
export const Path = (props: PathProps) => <path {...props} />;
export const Circle = (props: CircleProps) => <circle {...props} />;
export const Ellipse = (props: EllipseProps) => <ellipse {...props} />;
export const Line = (props: LineProps) => <line {...props} />;
export const Polygon = (props: PolyProps) => <polygon {...props} />;
export const Rect = (props: RectProps) => <rect {...props} />;

/** Drops the alpha of `#rrggbbaa`, as the native renderer does. */
const opaque = (color: string) => color.replace(/^(#\w{6})\w{2}$/, '$1');

export const Gradient = ({ id, left, right }: GradientProps) => (
  <linearGradient id={id}>
    <stop offset={0} stopColor={opaque(left)} />
    <stop offset={1} stopColor={opaque(right)} />
  </linearGradient>
);
