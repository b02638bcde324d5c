import { milesBetween } from './geometry';
import { type Address, addressIn, home, houses } from './houses';
import { type District, districts, streets } from './streets';

export type { Address };

const isHome = ({ addressLine1 }: Address) => addressLine1 === home.addressLine1;

const inNetwork = houses.filter(house => house.state === 'KX' && !isHome(house));
const beyondStateLine = houses.filter(house => house.state !== 'KX' && !isHome(house));

/** Neighbouring indexes lie far apart. The step shares no factor with any number of houses here. */
const scattered = (from: readonly Address[], index: number) => from[(index * 7919) % from.length] ?? home;

/** The same index gives the same address, another index another one. */
export const addressAt = (index: number) => scattered(inNetwork, index);

/** Addresses in the other Linden, where the plan's network has ended. */
export const addressBeyondStateLine = (index: number) => scattered(beyondStateLine, index);

const MILES_AROUND = 100;

/** The house where somebody stands. The map ends some way beyond the town. */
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

const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/\p{M}/gu, '')
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .map(word => SHORT[word] ?? word);

/** How many letters to change, add or leave out. */
const slips = (said: string, meant: string) => {
  let row = Array.from({ length: meant.length + 1 }, (_, index) => index);
  for (const letter of said) {
    let [left = 0] = row.map(count => count + 1);
    row = row.map((above, index) => {
      const corner = row[index - 1];
      if (corner !== undefined) {
        left = Math.min(corner + (letter === meant[index - 1] ? 0 : 1), above + 1, left + 1);
      }
      return left;
    });
  }
  return row.at(-1) ?? 0;
};

/** One slip is forgiven for every four letters. */
const sounds = (said: readonly string[], name: readonly string[]) =>
  slips(said.join(' '), name.join(' ')) <= name.join(' ').length / 4;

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

/** "12 Harbor Street", "12 harbour" or "Harbor St", at the start of what was written. */
const streetIn = (words: readonly string[]) => {
  const numbered = /^\d+$/.test(words[0] ?? '');
  const said = numbered ? words.slice(1) : words;
  return streets.find(({ name }) => {
    const wanted = wordsOf(name);
    const kind = wanted.pop();
    return sounds(said.slice(0, wanted.length), wanted) && (numbered || said[wanted.length] === kind);
  })?.name;
};

/** An address, "latitude,longitude", a ZIP code, or the name of a town or district. */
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
