import {
  Circle as NativeCircle,
  Defs,
  Ellipse as NativeEllipse,
  G as NativeG,
  Line as NativeLine,
  LinearGradient,
  Path as NativePath,
  Polygon as NativePolygon,
  Rect as NativeRect,
  Stop,
  Svg as NativeSvg,
} from 'react-native-svg';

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

/**
 * SVG components for icons and illustrations:
 * `<Svg width={24} height={24} viewBox="0 0 24 24"><Path d="…" /></Svg>`. Web uses DOM elements
 * (svg.web.tsx), which keeps the native module out of the initial bundle.
 */
export const Svg = ({ 'aria-label': label, ...props }: SvgProps) => (
  <NativeSvg
    fill="none"
    {...props}
    accessible={label !== undefined}
    accessibilityLabel={label}
    accessibilityRole={label === undefined ? undefined : 'image'}
  />
);

export const G = (props: GroupProps) => <NativeG {...props} />;
export const Path = (props: PathProps) => <NativePath {...props} />;
export const Circle = (props: CircleProps) => <NativeCircle {...props} />;
export const Ellipse = (props: EllipseProps) => <NativeEllipse {...props} />;
export const Line = (props: LineProps) => <NativeLine {...props} />;
export const Polygon = (props: PolyProps) => <NativePolygon {...props} />;
export const Rect = (props: RectProps) => <NativeRect {...props} />;

export const Gradient = ({ id, left, right }: GradientProps) => (
  <Defs>
    <LinearGradient id={id}>
      <Stop offset={0} stopColor={left} />
      <Stop offset={1} stopColor={right} />
    </LinearGradient>
  </Defs>
);
