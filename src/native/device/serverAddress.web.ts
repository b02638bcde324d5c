/** Where the page says that its back ends are. Otherwise, the built app comes from the same server as they do. */
const named = document.querySelector<HTMLMetaElement>('[name=back-ends]')?.content;

export const serverAddress = process.env.EXPO_PUBLIC_SERVER ?? named ?? window.location.origin;
