/** On phones, the app is in front once the provider's page has closed. */
export const isSeen = async () => true;
export const isSurelySeen = async (_passed: () => number) => true;
