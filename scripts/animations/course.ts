import { keyed, type Value } from './format.ts';
import { frameRate, pass } from './motion.ts';

/** How the scene runs within one loop of the document. */
export interface Course {
  frames: number;
  scene: { from: number; to: number; start: number };
  scale: number;
  opacity?: Value;
  time?: Value;
  /** A frame that tells the story on its own: the icon has landed and its ring shows. */
  still: number;
}

const tellingFrame = 106;

/** One pass after the other at full speed, without a break. */
export const endless: Course = {
  frames: 117,
  scene: { from: 0, to: 540, start: 0 },
  scale: 63.7,
  still: tellingFrame,
};

const start = 13;
const slowPass = 2 * pass;
const secondPass = start + slowPass;

/** Two passes at half speed between a fade in and a fade out. */
export const fading: Course = {
  frames: 540,
  scene: { from: start, to: 494, start },
  scale: 63.733,
  opacity: keyed('even', [
    { at: start, value: [0] },
    { at: 30, value: [100] },
    { at: 474, value: [100] },
    { at: 494, value: [0] },
  ]),
  time: keyed('even', [
    { at: start, value: [0] },
    { at: secondPass - 0.001, value: [pass / frameRate] },
    { at: secondPass, value: [0] },
    { at: secondPass + slowPass, value: [pass / frameRate] },
  ]),
  still: start + 2 * tellingFrame,
};
