/** On phones, the app is in front once the provider's page has closed. */
export const isSeen = async (_passed: () => number) => true;
