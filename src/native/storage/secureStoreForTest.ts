/** Stands in for the device's secure store, by `jest.mock('@/native/storage/secureStore', …)`: what it holds can be looked at. */
export const secrets = new Map<string, string>();

export const readSecret = async (key: string) => secrets.get(key) ?? '';

export const storeSecret = async (key: string, value: string) =>
  void (value ? secrets.set(key, value) : secrets.delete(key));
