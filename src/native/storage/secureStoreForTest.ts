/** Replaces it by `jest.mock('@/native/storage/secureStore', …)`, so that tests can look inside. */
export const secrets = new Map<string, string>();

export const readSecret = async (key: string) => secrets.get(key) ?? '';

export const storeSecret = async (key: string, value: string) =>
  void (value ? secrets.set(key, value) : secrets.delete(key));
