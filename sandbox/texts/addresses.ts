const address = (box: string, place: string, zip: string) => ({
  box,
  place,
  zip,
  /** For the middle of a sentence. */
  line: `${box}, ${place} ${zip}`,
});

/** Addresses for mail from members and their doctors. */
export const addresses = {
  documents: address('P.O. Box 1040', 'Port Alder, KX', '00420'),
  payments: address('P.O. Box 1200', 'Calvera, KX', '00120'),
  /** On the back of each card. */
  claims: address('P.O. Box 100', 'Linden, KX', '90012'),
};
