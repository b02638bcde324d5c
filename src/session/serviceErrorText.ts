/**
 * The language content's words for a failed request; "" while there is no content. The settings slice needs them too,
 * so they are read without it.
 */
export function serviceErrorText(root: object): string {
  const { settings } = root as {
    settings?: { contentSuccess?: { texts?: Record<string, Record<string, string>> } };
  };
  return settings?.contentSuccess?.texts?.general?.serviceError ?? '';
}
