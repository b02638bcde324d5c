/** In browsers, the page itself notices what opens on it. */
export const useOpenedField = (_field: object) => {};
