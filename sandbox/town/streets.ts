/*
 * Describes the town and its surroundings in miles east and north of the market square: streets,
 * water, parks and districts. Houses, the map and the search for addresses are all made from these
 * lists. The main town is written out street by street, while the smaller ones share one pattern
 * around their centers. The order of streets and districts counts, because a search takes the
 * first of several equal matches.
 */
import { curve, type Spot, strip } from './geometry';

/** Roads cross the river and the parks, but streets end there. */
type Street = { name: string; road?: boolean; line: readonly Spot[] };

/**
 * Houses are numbered from the first spot of the line, here from `from`. Another start moves or
 * renumbers the houses of the street.
 */
const eastward = (name: string, north: number, from: number, to: number): Street => ({
  name,
  line: [
    [from, north],
    [to, north],
  ],
});

/**
 * Numbered from the south end, as long as `from` is the smaller value.
 */
const northward = (name: string, east: number, from: number, to: number): Street => ({
  name,
  line: [
    [east, from],
    [east, to],
  ],
});

/**
 * Puts a street among the roads of the map, which are drawn wider and above water and parks. It
 * makes no difference to where houses stand.
 */
const road = (street: Street): Street => ({ ...street, road: true });

/**
 * The lists run from north to south and then from west to east. Harbor Street has to start at
 * -0.5, because the spot of the members' home in `houses.ts` counts on it for number 12.
 */
const LINDEN: readonly Street[] = [
  road(eastward('Ridge Road', 1.72, -2, 2)),
  eastward('Maple Street', 1.5, -2, 2),
  eastward('Chestnut Street', 1.3, -2, 2),
  eastward('Elm Street', 1.1, -2, 2),
  eastward('Birch Street', 0.9, -2, 2),
  road(eastward('Market Street', 0.7, -2, 2)),
  eastward('Church Street', 0.52, -2, 2),
  eastward('Weaver Street', 0.34, -2, 2),
  eastward('Cooper Street', 0.17, -2, 2),
  road(eastward('Mill Street', 0, -2, 2)),
  eastward('Lantern Street', -0.17, -2, 2),
  eastward('Baker Street', -0.34, -2, 0.7),
  eastward('Harbor Street', -0.52, -0.5, 0.72),
  eastward('Ropewalk Lane', -0.7, -2, 0.3),
  northward('Prospect Avenue', -2, -0.9, 1.72),
  northward('Orchard Avenue', -1.7, -0.9, 1.72),
  northward('College Avenue', -1.4, -0.9, 1.72),
  northward('Garden Avenue', -1.12, -0.9, 1.72),
  northward('School Avenue', -0.85, -0.9, 1.72),
  northward('Union Avenue', -0.6, -0.9, 1.72),
  road(northward('Station Road', -0.35, -0.9, 2.4)),
  northward('Court Avenue', -0.1, -0.8, 1.72),
  northward('Bridge Avenue', 0.15, -0.7, 1.72),
  northward('Sailmaker Avenue', 0.4, -0.6, 1.72),
  northward('Bay Avenue', 0.65, -0.5, 1.72),
  road(northward('Lighthouse Road', 1.2, -0.7, 1.72)),
  northward('Beacon Avenue', 1.45, -0.6, 1.72),
  northward('Meadow Avenue', 1.72, -0.6, 1.72),
  northward('Hillcrest Avenue', 2, -0.6, 1.72),
  {
    name: 'Quay Road',
    road: true,
    line: curve([
      [-2.6, 0.42],
      [-1.5, 0.3],
      [-0.8, 0.42],
      [-0.1, 0.24],
      [0.3, -0.1],
      [0.72, -0.3],
    ]),
  },
];

/** A small town: three streets and three avenues around its center. */
const smallTown = ([east, north]: Spot, streets: readonly string[], avenues: readonly string[]) => [
  ...streets.map((name, index) => eastward(name, north + (index - 1) * 0.3, east - 0.7, east + 0.7)),
  ...avenues.map((name, index) => northward(name, east + (index - 1) * 0.4, north - 0.6, north + 0.6)),
];

/**
 * Each center is used for the streets of its town, for the end of its highway and for its
 * district, so they move together. The Coast Highway ends at 11 - 0.7 = 10.3, just where Heron
 * Street begins.
 */
const HERON_BAY: Spot = [11, 1.5];
const ALDER_MILLS: Spot = [-13, 8];
/**
 * The other Linden, in another state. It has a Harbor Street too, so a street and a number alone
 * don't make an address unique.
 */
const BEYOND_THE_LINE: Spot = [-44, 3];

/**
 * A name that ends in "Highway" gets no houses. Any other street added here gets them, and with
 * them more addresses for `addressAt`, which changes the address that an index leads to.
 */
export const streets: readonly Street[] = [
  ...LINDEN,
  ...smallTown(
    HERON_BAY,
    ['Shore Street', 'Heron Street', 'Pine Street'],
    ['Ferry Avenue', 'Sandpiper Avenue', 'Dune Avenue'],
  ),
  ...smallTown(
    ALDER_MILLS,
    ['Millrace Street', 'Alder Street', 'Quarry Street'],
    ['Sawmill Avenue', 'Fern Avenue', 'Chapel Avenue'],
  ),
  ...smallTown(
    BEYOND_THE_LINE,
    ['Harbor Street', 'Lake Street', 'Cannery Street'],
    ['Border Avenue', 'Willow Avenue', 'Depot Avenue'],
  ),
  {
    name: 'Coast Highway',
    road: true,
    line: curve([
      [2, 0],
      [4, 0.4],
      [7, 1.9],
      [HERON_BAY[0] - 0.7, HERON_BAY[1]],
    ]),
  },
  {
    name: 'Valley Highway',
    road: true,
    line: curve([
      [-2, 1.72],
      [-5, 2.6],
      [-9, 6.4],
      [ALDER_MILLS[0] + 0.7, ALDER_MILLS[1]],
    ]),
  },
  {
    name: 'State Line Highway',
    road: true,
    line: curve([
      [-2, 0],
      [-14, -1.5],
      [-30, 2.5],
      [BEYOND_THE_LINE[0] + 0.7, BEYOND_THE_LINE[1]],
    ]),
  },
];

/**
 * The outline may end at its first spot or stop before it: `inside` joins the last spot to the
 * first, and the map closes the ring itself.
 */
type Area = { name: string; outline: readonly Spot[] };

/**
 * The line along the middle of the river, from the northwest to the harbor. Its last spot lies
 * within the harbor's outline, so that no land shows between the two.
 */
const river = curve([
  [-15, 9.4],
  [-9, 5.2],
  [-4.5, 1.1],
  [-2.4, 0.62],
  [-1.4, 0.5],
  [-0.75, 0.62],
  [0, 0.4],
  [0.5, 0.05],
  [0.95, -0.15],
  [0.98, -0.8],
]);

/**
 * The line carries the name on the map, while the area below has the banks.
 */
export const riverLine = { name: 'Linden River', line: river };

/**
 * The river reaches 0.065 miles to each side of its line. The harbor runs far out to the south so
 * that the sea fills the map there. Its outline starts and ends at the same spot, which `curve`
 * leaves in place, so the shape stays closed.
 */
export const water: readonly Area[] = [
  { name: riverLine.name, outline: strip(river, 0.13) },
  {
    name: 'Linden Harbor',
    outline: curve([
      [0.78, -0.2],
      [1.1, -0.25],
      [1.14, -0.75],
      [2.2, -0.7],
      [5, -0.2],
      [9, 0.6],
      [14, 0.3],
      [22, 1.4],
      [60, 4],
      [60, -300],
      [-90, -300],
      [-90, -20],
      [-18, -5],
      [-6, -2.2],
      [-2, -1.1],
      [-0.4, -0.95],
      [0.5, -0.68],
      [0.78, -0.55],
      [0.78, -0.2],
    ]),
  },
];

/**
 * Starts in the middle of the west side, because `curve` keeps the first and last spot. From a
 * corner, that corner would stay sharp. Mill Green, from 0.53 to 0.89, starts at a north of 0.71.
 */
const park = (name: string, [west, south]: Spot, [east, north]: Spot): Area => ({
  name,
  outline: curve(
    [
      [west, (south + north) / 2],
      [west, north],
      [east, north],
      [east, south],
      [west, south],
      [west, (south + north) / 2],
    ],
    2,
  ),
});

/**
 * Given by the southwest and northeast corners, 0.01 miles inside the streets around them. Orchard
 * Park begins at 0.71, so Market Street at 0.7 keeps its houses, while Elm Street at 1.1 loses
 * those within the park.
 */
export const parks: readonly Area[] = [
  park('Orchard Park', [-1.69, 0.71], [-1.13, 1.29]),
  park('Mill Green', [0.16, 0.53], [0.64, 0.89]),
  park('Lighthouse Park', [1.46, -0.5], [1.99, -0.18]),
  park('Ridge Wood', [0.66, 1.31], [1.19, 1.71]),
  park('Weaver Common', [-1.39, -0.69], [-0.86, -0.35]),
];

/** The state with the plan's own network. */
export const HOME_STATE = 'KX';

/** An address belongs to the district with the nearest center. */
export type District = { name?: string; city: string; state: string; zipCode: string; at: Spot };

/**
 * Having a `name` is what makes this a part of a town for the map.
 */
const linden = (name: string, zipCode: string, at: Spot): District => ({
  name,
  city: 'Linden',
  state: HOME_STATE,
  zipCode,
  at,
});

/**
 * Leaves out `name`, so the map labels it as a town.
 */
const town = (city: string, state: string, zipCode: string, at: Spot): District => ({
  city,
  state,
  zipCode,
  at,
});

/**
 * The first entry of a city stands for it when a text names only the city: "Linden" leads to
 * Harborside. The last entry has the same city and is told apart by its state or ZIP code.
 */
export const districts: readonly District[] = [
  linden('Harborside', '90012', [0.1, -0.3]),
  linden('Old Town', '90013', [0.2, 1.1]),
  linden('Orchard Hill', '90014', [-1.5, 0.6]),
  linden('Eastfields', '90015', [1.6, 0.6]),
  town('Heron Bay', HOME_STATE, '90021', HERON_BAY),
  town('Alder Mills', HOME_STATE, '90027', ALDER_MILLS),
  town('Linden', 'NX', '80410', BEYOND_THE_LINE),
];
