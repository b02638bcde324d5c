import { randomUUID } from '@/native/storage/digest';
import { transactionFragment } from './operation';

/** The id by which back ends trace a request. */
export const getOnlyTransactionId = () => randomUUID();

export const getTransactionId = () => transactionFragment(getOnlyTransactionId());

/** Identifies the requests that belong to one conversation or estimate. */
export const newSessionId = () => `${Math.round(Date.now() / 1000)}-${Math.random()}`;

const HOST_SUFFIXES = new Map([
  ['stage', '-stga'],
  ['test', '-tsta'],
]);

/** Fills in the environment's host suffix where the address has "{ENV}". */
export const getURL = (url: string, environment = 'prod') =>
  url.replace('{ENV}', HOST_SUFFIXES.get(environment) ?? '');
