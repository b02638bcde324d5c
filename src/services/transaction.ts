import { randomUUID } from '@/native/storage/digest';
import { transactionFragment } from './operation';

/** Back ends trace each request by such an id. */
export const getOnlyTransactionId = () => randomUUID();

export const getTransactionId = () => transactionFragment(getOnlyTransactionId());

const HOST_SUFFIXES = new Map([
  ['stage', '-stga'],
  ['test', '-tsta'],
]);

/** The address of an environment, from one with "{ENV}" where the host's suffix belongs. */
export const getURL = (url: string, environment = 'prod') =>
  url.replace('{ENV}', HOST_SUFFIXES.get(environment) ?? '');
