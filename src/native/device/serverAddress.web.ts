/** The built app is served by its own back end. */
export const serverAddress = process.env.EXPO_PUBLIC_SERVER ?? window.location.origin;
