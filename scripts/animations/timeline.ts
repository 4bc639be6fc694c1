import { keyed, type Value } from './format.ts';
import { frameRate, pass } from './motion.ts';

/** The scene's timeline within one loop of the animation. */
export interface Timeline {
  frames: number;
  scene: { from: number; to: number; start: number };
  scale: number;
  opacity?: Value;
  time?: Value;
  /** The frame shown with reduced motion: the icon has landed and its ring is visible. */
  still: number;
}

const stillFrame = 106;

/** Loops continuously at full speed. */
export const looping: Timeline = {
  frames: 117,
  scene: { from: 0, to: 540, start: 0 },
  scale: 63.7,
  still: stillFrame,
};

const start = 13;
const slowPass = 2 * pass;
const secondPass = start + slowPass;

/** Two passes at half speed between a fade in and a fade out. */
export const fading: Timeline = {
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
  still: start + 2 * stillFrame,
};
