import { fixed, layer, type Point } from './format.ts';
import { fractionsOf, type Palette } from './palette.ts';

export const sceneName = '36 Map';
export const lineWidth = 16;
const controlLayer = 'Main Stroke width - Color Ctrl';

type Control = 'Stroke width' | 'Highlight' | 'Base Color';

/** Editors that evaluate expressions use the effect controls; players use the static value instead. */
const bound = (control: Control) => {
  const kind = control === 'Stroke width' ? 'Slider' : 'Color';
  return `var $bm_rt;\n$bm_rt = comp('${sceneName}').layer('${controlLayer}').effect('${control}')('${kind}');`;
};

export const boundWidth = { ...fixed(lineWidth), x: bound('Stroke width') };
export const highlightBinding = bound('Highlight');
export const baseBinding = bound('Base Color');

const slider = (name: Control, value: number) => ({
  ty: 5,
  nm: name,
  ef: [{ ty: 0, nm: 'Slider', v: fixed(value) }],
});

const colorControl = (name: Control, hex: string) => ({
  ty: 5,
  nm: name,
  ef: [{ ty: 2, nm: 'Color', v: fixed([...fractionsOf(hex), 1]) }],
});

/** The null layer that holds the stroke width and color controls, and parents everything but the caption. */
export const controls = (position: Point, parent: number, span: { to: number }, palette: Palette) => ({
  ...layer(3, controlLayer, span, { anchor: [50, 50], position, opacity: 0 }, parent),
  ef: [
    slider('Stroke width', lineWidth),
    colorControl('Highlight', palette.highlight),
    colorControl('Base Color', palette.base),
  ],
});
