/** The built app comes from the same server as its back end. */
export const serverAddress = process.env.EXPO_PUBLIC_SERVER ?? window.location.origin;
