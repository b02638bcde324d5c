/** Phones have no keys to see to. */
export const radioKeys = (_isStop: boolean): object => ({});
