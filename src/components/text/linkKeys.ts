/** What a link needs to work from a keyboard: phones see to it themselves. */
export const linkKeys = (_press: (event: never) => void): object => ({});
