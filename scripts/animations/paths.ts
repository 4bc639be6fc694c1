type Point = [number, number];

/** A Bezier path: vertices (`v`), their in and out tangents (`i`, `o`), and whether it is closed (`c`). */
export interface Path {
  i: Point[];
  o: Point[];
  v: Point[];
  c: boolean;
}

export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals));

const roundAll = (points: Point[], decimals: number) =>
  points.map(([x, y]): Point => [round(x, decimals), round(y, decimals)]);

const between = ([ax, ay]: Point, [bx, by]: Point, share: number): Point => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

const minus = ([ax, ay]: Point, [bx, by]: Point): Point => [ax - bx, ay - by];

/** Drops the last vertex of a closed path if it duplicates the first. */
const joinEnds = ({ i, o, v, c }: Path): Path => {
  const last = v.length - 1;
  const meets = c && last > 0 && Math.hypot(...minus(v[0], v[last])) < 0.01;
  return meets
    ? { i: [i[last], ...i.slice(1, last)], o: o.slice(0, last), v: v.slice(0, last), c }
    : { i, o, v, c };
};

/** Parses SVG path data with absolute M, L, C, Q and Z commands, as used by the glyphs and the artwork. */
export const pathsFrom = (data: string, decimals = 1): Path[] => {
  const paths: Path[] = [];
  for (const [, command, numbers] of data.matchAll(/([MLCQZ])([^MLCQZ]*)/g)) {
    const values = (numbers.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const points = values.flatMap((x, at): Point[] => (at % 2 ? [] : [[x, values[at + 1]]]));
    if (command === 'M') paths.push({ i: [], o: [], v: [], c: false });
    const path = paths[paths.length - 1];
    if (command === 'Z') {
      path.c = true;
      continue;
    }
    const end = points[points.length - 1];
    const start = path.v[path.v.length - 1] ?? end;
    const [leave, arrive] =
      command === 'C'
        ? [points[0], points[1]]
        : command === 'Q'
          ? [between(start, points[0], 2 / 3), between(end, points[0], 2 / 3)]
          : [start, end];
    if (path.v.length) path.o[path.o.length - 1] = minus(leave, start);
    path.v.push(end);
    path.i.push(minus(arrive, end));
    path.o.push([0, 0]);
  }
  return paths.map(joinEnds).map(({ i, o, v, c }) => ({
    i: roundAll(i, decimals),
    o: roundAll(o, decimals),
    v: roundAll(v, decimals),
    c,
  }));
};
