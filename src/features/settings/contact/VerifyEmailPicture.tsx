import { scene } from '@ui/pictures/scene';
import { Circle, G, Path, Rect } from '@ui/primitives/svg';

/** An envelope with a check mark. */
export const VerifyEmailPicture = scene(({ mark, paper, teal }) => (
  <G>
    <Rect x={52} y={52} width={112} height={78} rx={10} fill={paper} />
    <Path d="M56 58l52 40l52-40M56 125l37-38M160 125l-37-38" />
    <Circle cx={158} cy={56} r={20} fill={teal} />
    <Path d="M149 56l7 7l12-13" stroke={mark} strokeWidth={4.5} />
  </G>
));
