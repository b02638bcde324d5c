import { pick } from '../table';
import { addressAt } from '../town/plan';
import type { Office } from './provider';

const LIST_OF_EXCHANGES = 300;

export const phoneAt = (index: number) =>
  `(555) ${600 + (index % LIST_OF_EXCHANGES)}-${String(1000 + index * 13).slice(-4)}`;

/** A few offices have no phone number, and a few aren't on the map yet. */
function officeAt(index: number): Office {
  const { latitude, longitude, ...place } = addressAt(index);
  return {
    key: String(index + 1),
    place: index % 23 === 22 ? place : { ...place, latitude, longitude },
    phone: index % 19 === 18 ? undefined : phoneAt(index),
  };
}

const MANY = 3000;

/** An office in a certain street or part of the town. It isn't one of those from `officesFrom`. */
export function officeAround(place: string, turn: number): Office {
  const places = Array.from({ length: MANY }, (_, index) => MANY / 2 + index).filter(index => {
    const { addressLine1, zipCode } = addressAt(index);
    return addressLine1.endsWith(place) || zipCode === place;
  });
  return officeAt(pick(places, turn));
}

/** Returns another office of the town each time, always in the same order. */
export function officesFrom(first: number): () => Office {
  let next = first;
  return () => officeAt(next++);
}
