/*
 * Builds the addresses of the town once, when the module loads. It walks along each street in
 * equal steps, leaves out spots on water or in parks, and gives each remaining house the city,
 * state and ZIP code of the nearest district. The members' home is made in the same way from a
 * fixed spot.
 */
import { inside, type Position, positionOf, type Spot, stepsAlong } from './geometry';
import { type District, districts, parks, streets, water } from './streets';

export type Address = Position & {
  addressLine1: string;
  city: string;
  state: string;
  zipCode: string;
};

/**
 * If two centers are equally near, the earlier district in the list wins.
 */
const districtAt = ([x, y]: Spot) => {
  const away = ({ at }: District) => Math.hypot(at[0] - x, at[1] - y);
  return districts.reduce((nearest, next) => (away(next) < away(nearest) ? next : nearest));
};

export const addressIn = ({ city, state, zipCode }: District, addressLine1: string, spot: Spot) => {
  const { latitude, longitude } = positionOf(spot);
  // Six decimals are exact to a few inches.
  const exact = (degrees: number) => Number(degrees.toFixed(6));
  return {
    addressLine1,
    city,
    state,
    zipCode,
    latitude: exact(latitude),
    longitude: exact(longitude),
  };
};

const unbuilt = [...water, ...parks];

/** A house every 100 feet, even numbers on one side of the street and odd ones on the other. */
export const houses: readonly Address[] = streets
  .filter(({ name }) => !name.endsWith('Highway'))
  .flatMap(({ name, line }) =>
    stepsAlong(line, 0.02).flatMap((spot, index) => {
      // Gives 3, 4, 7, 8, 11, 12 and so on. Spots without a house use up their number too, so a
      // new park doesn't renumber the rest of the street.
      const number = 2 * (index + 1) + (index % 2 ? 0 : 1);
      const isBuiltOn = !unbuilt.some(({ outline }) => inside(spot, outline));
      return isBuiltOn ? [addressIn(districtAt(spot), `${number} ${name}`, spot)] : [];
    }),
  );

/** The members' home, as in their records. */
const DOOR: Spot = [-0.38, -0.52];
/**
 * This is where the list above has its number 12: index 5 gives 2 * 6, and six steps of 0.02 from
 * the street's west end at -0.5 lead to -0.38. Move one and the other has to follow.
 */
export const home: Address = addressIn(districtAt(DOOR), '12 Harbor Street', DOOR);
