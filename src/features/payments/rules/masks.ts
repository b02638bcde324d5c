const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);

/** What stands in a field while the member types. A sign of the mask comes with the digit after it, so it can be deleted. */
export const masks = {
  /** "4111 1111 1111 1111" */
  cardNumber: (text: string) => digitsOf(text, 16).replace(/(\d{4})(?=\d)/g, '$1 '),
  /** "09/29" */
  expiry: (text: string) => digitsOf(text, 4).replace(/^(\d{2})(?=\d)/, '$1/'),
};
