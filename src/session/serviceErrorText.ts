/**
 * The plan's text for a failed request; "" until the texts have loaded. The settings slice uses this
 * function, so it can't be imported here.
 */
export function serviceErrorText(root: object): string {
  const { settings } = root as {
    settings?: { contentSuccess?: { texts?: Record<string, Record<string, string>> } };
  };
  return settings?.contentSuccess?.texts?.general?.serviceError ?? '';
}
