// What other features borrow, so that contacts are changed and confirmed in one way everywhere. Each page tells its
// own log of the presses. The table of its feature needs the screen `Disclaimer`, which asks before a link leaves the app.
export { AddressCard } from './address/AddressCard';
export type { TellAddress } from './address/addressRules';
export { ContactDetails } from './contact/ContactDetails';
export type { TellContact } from './contact/kinds';
export { useContactCode } from './contact/useContactCode';
