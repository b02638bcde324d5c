/** In browsers the page itself sees what opens on it. */
export const useOpenedField = (_field: object) => {};
