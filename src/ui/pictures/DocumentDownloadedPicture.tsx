import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { scene } from './scene';

/** A downloaded document. */
export const DocumentDownloadedPicture = scene(({ warm, teal, paper, faint, mark }) => (
  <G>
    <Path d="M78 26h44l26 26v82a7 7 0 0 1-7 7H78a7 7 0 0 1-7-7V33a7 7 0 0 1 7-7z" fill={paper} />
    <Path d="M122 26v19a7 7 0 0 0 7 7h19z" fill={faint} />
    <Rect x={60} y={62} width={48} height={24} rx={4} fill={warm} />
    <Path d="M70 74h28" stroke={mark} strokeWidth={4} />
    <Path d="M84 102h40M84 117h24" stroke={faint} strokeWidth={5} />
    <Circle cx={143} cy={131} r={20} fill={teal} />
    <Path d="M143 121v19M134.5 132l8.5 8.5l8.5-8.5" stroke={mark} strokeWidth={4} />
  </G>
));
