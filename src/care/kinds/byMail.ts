/** Pharmacies without a location to visit. They have their own pages instead of a place on the map. */
export const BY_MAIL = { '701': 'specialty', HD: 'pharmacyHomeDelivery' } as const;

export const isByMail = (code = ''): code is keyof typeof BY_MAIL => code in BY_MAIL;
