/** Only browsers have pages that somebody closes. */
export const onPageLeft = (_lastForms: () => LastForm[]) => () => {};

export interface LastForm {
  address: string;
  fields: Record<string, string>;
}
