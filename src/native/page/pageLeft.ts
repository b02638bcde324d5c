/** Only browsers have pages that can be closed. */
export const onPageLeft = (_lastForms: () => LastForm[]) => () => {};

export interface LastForm {
  address: string;
  fields: Record<string, string>;
}
