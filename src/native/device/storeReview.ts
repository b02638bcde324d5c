/** Lets the member rate the app in its store without leaving it. False where the device has no such question. */
export async function requestReview(): Promise<boolean> {
  const store = await import('expo-store-review');
  if (!(await store.isAvailableAsync())) return false;
  await store.requestReview();
  return true;
}
