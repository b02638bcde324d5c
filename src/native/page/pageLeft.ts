/** Only browsers have pages that can be closed. */
export const onPageLeft = (_lastForm: () => LastForm | undefined) => () => {};

export interface LastForm {
  address: string;
  fields: Record<string, string>;
}
