import type { Envelope } from '../response';

/** First and last position of the records wanted, both included, counted from 0. */
export type Range = [first: number, last: number];

export const FIRST_PAGE: Range = [0, 19];

/** A part of a list, with the number of all records that match. */
export interface Page<Item> extends Envelope<Item[]> {
  totalNoOfRecords: number;
}

/** A file as Base64 text. */
export type FileExport = Envelope<string>;
