import {
  avenueName,
  districtSize,
  gridAt,
  landAt,
  modulo,
  names,
  noise,
  pick,
  pointAt,
  riverColumn,
  riverSpacing,
  streetName,
} from './town.ts';

const palettes = {
  light: {
    land: '#f1efe9',
    park: '#c9e5bf',
    shops: '#f7ecd8',
    house: '#e0ddd5',
    water: '#a9d1ee',
    road: '#ffffff',
    highway: '#f8e0a0',
    text: '#62666b',
  },
  dark: {
    land: '#23262d',
    park: '#21382b',
    shops: '#2e2d2e',
    house: '#2f343d',
    water: '#16344f',
    road: '#3e4450',
    highway: '#6b5f45',
    text: '#b4bac4',
  },
};

export type Scheme = keyof typeof palettes;

const tileSize = 256;

/** Every `step`th whole number that covers the range. */
const range = (from: number, to: number, step = 1) =>
  Array.from(
    { length: Math.ceil(to / step) - Math.floor(from / step) + 1 },
    (_, index) => (Math.floor(from / step) + index) * step,
  );

/** Renders one Web Mercator tile of the town as SVG. */
export function tileSvg(scheme: Scheme, zoom: number, x: number, y: number): string {
  const color = palettes[scheme];
  const tiles = 2 ** zoom;
  const gridOf = (tileX: number, tileY: number) =>
    gridAt({
      longitude: (tileX / tiles) * 360 - 180,
      latitude: (Math.atan(Math.sinh(Math.PI * (1 - (2 * tileY) / tiles))) * 180) / Math.PI,
    });
  const pixelOf = (column: number, row: number) => {
    const { latitude, longitude } = pointAt(column, row);
    const fromTop = (1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2;
    return [(((longitude + 180) / 360) * tiles - x) * tileSize, (fromTop * tiles - y) * tileSize];
  };
  const path = (points: number[][]) =>
    `M${points.map(([column, row]) => pixelOf(column, row).map((value) => value.toFixed(1))).join('L')}`;
  const area = (column: number, row: number, size: number, fill: string) =>
    `<path fill="${fill}" d="${path([
      [column, row],
      [column + size, row],
      [column + size, row + size],
      [column, row + size],
    ])}z"/>`;
  const line = (points: number[][], stroke: string, width: number) =>
    `<path fill="none" stroke-linejoin="round" stroke="${stroke}" stroke-width="${width}" d="${path(points)}"/>`;
  const label = (text: string, [column, row]: number[], size: number, [east, north] = [0, 0]) => {
    const [left, top] = pixelOf(column, row);
    const [towardLeft, towardTop] = pixelOf(column + east, row + north);
    const angle = (Math.atan2(towardTop - top, towardLeft - left) * 180) / Math.PI;
    if (Math.max(Math.abs(left - 128), Math.abs(top - 128)) > 200) return '';
    return `<text transform="translate(${left} ${top}) rotate(${angle})" y="${size / 3}" font-size="${size}" text-anchor="middle" fill="${color.text}" stroke="${color.land}" stroke-width="2.5" paint-order="stroke">${text}</text>`;
  };

  // From far away the town has ever larger blocks, so that each tile has about the same amount of detail.
  const step = 2 ** Math.max(0, 13 - zoom);
  const blockWidth = 2 ** (zoom - 13) * 11.65;
  const margin = 3 * step + 70 / blockWidth;
  const [southWest, northEast] = [gridOf(x, y + 1), gridOf(x + 1, y)];
  const columns = (every: number) => range(southWest.column - margin, northEast.column + margin, every);
  const rows = (every: number) => range(southWest.row - margin, northEast.row + margin, every);
  const cells = (every: number) =>
    columns(every).flatMap((column) => rows(every).map((row) => [column, row]));
  const roads = (every: number, stroke: string, width: number) => [
    ...columns(every).map((column) =>
      line(
        rows(step).map((row) => [column, row]),
        stroke,
        width,
      ),
    ),
    ...rows(every).map((row) =>
      line(
        columns(step).map((column) => [column, row]),
        stroke,
        width,
      ),
    ),
  ];

  const districts = zoom < 11 ? [] : cells(districtSize);
  const districtsOf = (land: string) => districts.filter(([column, row]) => landAt(column, row) === land);
  const parks = districtsOf('park');
  const houses = (zoom < 15 ? [] : cells(1)).flatMap(([column, row]) =>
    [0.12, 0.4, 0.68].flatMap((east) =>
      [0.12, 0.4, 0.68].map((north) => {
        const size = 0.1 + 0.12 * noise(column, row, east, north);
        return size < 0.125 ? '' : area(column + east, row + north, size, color.house);
      }),
    ),
  );
  const ponds = parks
    .filter(([column, row]) => noise('pond', column, row) < 0.4)
    .map(([column, row]) => {
      const shore = range(0, 6, 0.4).map((turn) => [
        column + 2.4 + Math.cos(turn) * (0.8 + 0.2 * Math.sin(turn * 3 + row)),
        row + 2.9 + Math.sin(turn) * 0.6,
      ]);
      return `<path fill="${color.water}" d="${path(shore)}z"/>`;
    });
  const rivers = (zoom < 10 ? [] : columns(riverSpacing)).map((column) =>
    line(
      rows(step / 2).map((row) => [riverColumn(column, row), row]),
      color.water,
      blockWidth * 1.2,
    ),
  );

  const neighborhoods = (zoom < 15 ? cells(16 * step) : [])
    .filter(([column, row]) => modulo((column + row) / (16 * step), 2) === 0)
    .map(([column, row]) => {
      const name = `${pick(names, column, row)} ${pick(['Hill', 'Square', 'Heights', 'Commons'], row, column)}`;
      return label(name, [column + 2, row + 2], 11);
    });
  const streetSigns = (zoom < 15 ? [] : cells(1)).map(([column, row]) => {
    if (landAt(column, row) === 'park') return '';
    if (modulo(column + 2 * row, 4) === 0) return label(streetName(row), [column + 0.5, row], 9, [0.1, 0]);
    return modulo(column + 2 * row, 8) === 2 || modulo(2 * column + row, 8) === 5
      ? label(avenueName(column), [column, row + 0.5], 9, [0, 0.1])
      : '';
  });
  const parkSigns = (zoom < 15 ? [] : parks).map(([column, row]) =>
    label(`${pick(names, row, column)} Park`, [column + 2, row + 1.6], 11),
  );

  const roadWidth = Math.max(1, blockWidth / 14);
  const layers = [
    `<rect width="${tileSize}" height="${tileSize}" fill="${color.land}"/>`,
    ...districtsOf('shops').map(([column, row]) => area(column, row, districtSize, color.shops)),
    ...houses,
    ...roads(step, color.road, roadWidth),
    ...parks.map(([column, row]) => area(column, row, districtSize, color.park)),
    ...ponds,
    ...rivers,
    ...roads(districtSize * step, color.road, roadWidth * 1.8),
    ...roads(4 * districtSize * step, color.highway, roadWidth * 1.8 + 1),
    ...neighborhoods,
    ...streetSigns,
    ...parkSigns,
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${tileSize} ${tileSize}">${layers.join('')}</svg>`;
}
