import { slips, wordsIn } from '../care/search/spelling';
import { milesBetween } from './geometry';
import { type Address, addressIn, home, houses } from './houses';
import { type District, districts, HOME_STATE, streets } from './streets';

export type { Address };

const isHome = ({ addressLine1 }: Address) => addressLine1 === home.addressLine1;

const inNetwork = houses.filter(house => house.state === HOME_STATE && !isHome(house));
const beyondStateLine = houses.filter(house => house.state !== HOME_STATE && !isHome(house));

/** Neighbouring indexes are far apart. The step has no common factor with any number of houses here. */
const scattered = (from: readonly Address[], index: number) => from[(index * 7919) % from.length] ?? home;

/** Always returns the same address for an index, and another one for each index. */
export const addressAt = (index: number) => scattered(inNetwork, index);

/** Addresses in the other Linden, outside the area of the plan's network. */
export const addressBeyondStateLine = (index: number) => scattered(beyondStateLine, index);

const MILES_AROUND = 100;

/** The house nearest to a position, unless it is too far from the town. */
export const addressNear = (latitude: number, longitude: number): Address | undefined => {
  const away = (house: Address) => milesBetween(house, { latitude, longitude });
  const nearest = houses.reduce((best, house) => (away(house) < away(best) ? house : best));
  return away(nearest) < MILES_AROUND ? nearest : undefined;
};

const SHORT: Readonly<Record<string, string>> = {
  st: 'street',
  rd: 'road',
  ave: 'avenue',
  av: 'avenue',
  ln: 'lane',
};

const wordsOf = (text: string) => wordsIn(text).map(word => SHORT[word] ?? word);

/** Allows one typing error for every four letters. */
function sounds(said: readonly string[], name: readonly string[]) {
  const meant = name.join(' ');
  const most = meant.length / 4;
  return slips(said.join(' '), meant, most) <= most;
}

const mentions = (words: readonly string[], name?: string) => {
  const wanted = wordsOf(name ?? '');
  return (
    wanted.length > 0 && words.some((_, index) => sounds(words.slice(index, index + wanted.length), wanted))
  );
};

const placeIn = (words: readonly string[]) => {
  const fit = ({ name, city, state, zipCode }: District) =>
    (words.includes(zipCode) ? 8 : 0) +
    (words.includes(state.toLowerCase()) ? 4 : 0) +
    (mentions(words, city) ? 1 : 0) +
    (mentions(words, name) ? 1 : 0);
  const best = districts.reduce((found, next) => (fit(next) > fit(found) ? next : found));
  return fit(best) > 0 ? best : undefined;
};

/** Finds "12 Harbor Street", "12 harbour" or "Harbor St" at the beginning of a text. */
const streetIn = (words: readonly string[]) => {
  const numbered = /^\d+$/.test(words[0] ?? '');
  const said = numbered ? words.slice(1) : words;
  return streets.find(({ name }) => {
    const wanted = wordsOf(name);
    const kind = wanted.pop();
    return sounds(said.slice(0, wanted.length), wanted) && (numbered || said[wanted.length] === kind);
  })?.name;
};

/** Accepts an address, "latitude,longitude", a ZIP code, or the name of a town or district. */
export const locate = (text: string): Address | undefined => {
  const position = text.match(/^\s*(-?\d+(?:\.\d+)?)\s*,\s*(-?\d+(?:\.\d+)?)\s*$/);
  if (position) {
    return addressNear(Number(position[1]), Number(position[2]));
  }
  const words = wordsOf(text);
  const place = placeIn(words);
  const street = streetIn(words);
  if (!street) {
    return place && addressIn(place, '', place.at);
  }
  const number = Number.parseInt(text, 10) || 1;
  const { city, state } = place ?? home;
  const away = (house: Address) =>
    Math.abs(Number.parseInt(house.addressLine1, 10) - number) +
    (house.city === city && house.state === state ? 0 : 1e6);
  return houses
    .filter(({ addressLine1 }) => addressLine1.endsWith(` ${street}`))
    .reduce((best, house) => (away(house) < away(best) ? house : best));
};
