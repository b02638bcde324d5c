const FROM = 'signInFrom';

/** Remembers the page that the sign-in leaves, such as one that a link has opened. */
export const noteLeaving = () => sessionStorage.setItem(FROM, location.pathname + location.search);

/** The address with which the provider has led back here. The page from before takes its place. */
const address = /[?&]state=/.test(location.search) ? location.href : '';
if (address) history.replaceState(null, '', sessionStorage.getItem(FROM) ?? '/');
export const cameBackWith = async () => address;
