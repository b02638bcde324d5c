import { randomUUID } from 'expo-crypto';
import { transactionFragment } from './operation';

/** Back ends trace each request by such an id. */
export const getOnlyTransactionId = () => randomUUID();

export const getTransactionId = () => transactionFragment(getOnlyTransactionId());
