interface Spring {
  damping: number;
  stiffness: number;
  mass?: number;
}

const steps = 24;
/** At this distance from its end nobody sees a spring move any more. */
const still = 0.005;

/** A spring as a transition of the browser: how long it takes, and its course in steps. */
export const springTransition = ({ damping, stiffness, mass = 1 }: Spring): string => {
  const course: number[] = [];
  const millisecond = 0.001;
  let place = 0;
  let speed = 0;
  let lastMove = 0;
  for (let time = 0; time < 2000; time += 1) {
    speed += ((stiffness * (1 - place) - damping * speed) / mass) * millisecond;
    place += speed * millisecond;
    course.push(place);
    if (Math.abs(1 - place) > still) lastMove = time;
  }
  const places = Array.from({ length: steps }, (_, step) =>
    course[Math.round((lastMove * step) / steps)].toFixed(3),
  );
  return `${lastMove}ms linear(${places.join(',')},1)`;
};
