interface Spring {
  damping: number;
  stiffness: number;
  mass?: number;
}

const steps = 24;
/** Within this distance of its target, the spring counts as settled. */
const restThreshold = 0.005;

/** Converts a spring config to a CSS transition duration and a sampled `linear()` easing. */
export const springTransition = ({ damping, stiffness, mass = 1 }: Spring): string => {
  const samples: number[] = [];
  const millisecond = 0.001;
  let position = 0;
  let speed = 0;
  let lastMove = 0;
  for (let time = 0; time < 2000; time += 1) {
    speed += ((stiffness * (1 - position) - damping * speed) / mass) * millisecond;
    position += speed * millisecond;
    samples.push(position);
    if (Math.abs(1 - position) > restThreshold) lastMove = time;
  }
  const stops = Array.from({ length: steps }, (_, step) =>
    samples[Math.round((lastMove * step) / steps)].toFixed(3),
  );
  return `${lastMove}ms linear(${stops.join(',')},1)`;
};
