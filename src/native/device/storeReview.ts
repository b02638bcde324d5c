/** Lets the member rate the app without leaving it. False if the device doesn't offer that. */
export async function requestReview(): Promise<boolean> {
  const store = await import('expo-store-review');
  if (!(await store.isAvailableAsync())) return false;
  await store.requestReview();
  return true;
}
