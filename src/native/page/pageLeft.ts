/** Only browsers have pages that somebody closes. */
export const onPageLeft = (_lastForm: () => LastForm | undefined) => () => {};

export interface LastForm {
  address: string;
  fields: Record<string, string>;
}
