/** Browsers have no secure store: what is stored here ends with the tab. */
export const readSecret = async (key: string) => sessionStorage.getItem(key) ?? '';

export const storeSecret = async (key: string, value: string) => {
  if (value) sessionStorage.setItem(key, value);
  else sessionStorage.removeItem(key);
};
