/** Miles to the east and north of the market square of Linden. */
export type Spot = readonly [east: number, north: number];

export type Position = { latitude: number; longitude: number };

const SQUARE: Position = { latitude: 38.42, longitude: -75.64 };
const MILES_PER_DEGREE = 69.05;
const milesEast = MILES_PER_DEGREE * Math.cos((SQUARE.latitude * Math.PI) / 180);

/** The streets don't run exactly north, because the town follows its river. */
const TILT = 0.1;

export const positionOf = ([east, north]: Spot): Position => ({
  latitude: SQUARE.latitude + (north * Math.cos(TILT) + east * Math.sin(TILT)) / MILES_PER_DEGREE,
  longitude: SQUARE.longitude + (east * Math.cos(TILT) - north * Math.sin(TILT)) / milesEast,
});

/** Accurate enough for the few miles around the town. */
export const milesBetween = (a: Position, b: Position) =>
  Math.hypot((a.latitude - b.latitude) * MILES_PER_DEGREE, (a.longitude - b.longitude) * milesEast);

const between = ([ax, ay]: Spot, [bx, by]: Spot, share: number): Spot => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

const pairsOf = (line: readonly Spot[]) =>
  line.flatMap((from, index) => {
    const to = line[index + 1];
    return to ? [{ from, to }] : [];
  });

/** Rounds the corners of a line. */
export const curve = (line: readonly Spot[], times = 3): readonly Spot[] =>
  times === 0
    ? line
    : curve(
        [
          ...line.slice(0, 1),
          ...pairsOf(line).flatMap(({ from, to }) => [between(from, to, 0.25), between(from, to, 0.75)]),
          ...line.slice(-1),
        ],
        times - 1,
      );

/** The outline of a strip of land or water along a line. */
export const strip = (line: readonly Spot[], width: number): readonly Spot[] => {
  const side = (sign: number) =>
    line.map((spot, index): Spot => {
      const [fromX, fromY] = line[index - 1] ?? spot;
      const [toX, toY] = line[index + 1] ?? spot;
      const away = (sign * width) / 2 / Math.hypot(toX - fromX, toY - fromY);
      return [spot[0] - (toY - fromY) * away, spot[1] + (toX - fromX) * away];
    });
  return [...side(1), ...side(-1).reverse()];
};

/** This is called for thousands of houses when the sandbox starts, so it doesn't create any arrays. */
export function inside(spot: Spot, outline: readonly Spot[]) {
  let isInside = false;
  let from = outline.at(-1) ?? spot;
  for (const to of outline) {
    const crosses = from[1] > spot[1] !== to[1] > spot[1];
    if (crosses && spot[0] < ((to[0] - from[0]) * (spot[1] - from[1])) / (to[1] - from[1]) + from[0])
      isInside = !isInside;
    from = to;
  }
  return isInside;
}

/** Spots at equal steps along a line. */
export const stepsAlong = (line: readonly Spot[], step: number) => {
  const spots: Spot[] = [];
  let walked = 0;
  for (const { from, to } of pairsOf(line)) {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    while ((spots.length + 1) * step <= walked + length) {
      spots.push(between(from, to, ((spots.length + 1) * step - walked) / length));
    }
    walked += length;
  }
  return spots;
};
