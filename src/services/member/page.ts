import type { Envelope } from '../response';

/** Positions of the first and last record to return, both included, counted from 0. */
export type Range = [first: number, last: number];

export const FIRST_PAGE: Range = [0, 19];

/** One page of a list, with the total number of matching records. */
export interface Page<Item> extends Envelope<Item[]> {
  totalNoOfRecords: number;
}

/** A file as Base64 text. */
export type FileExport = Envelope<string>;
