// Parts that other features share, so that contacts are changed and confirmed the same way everywhere. Each page logs
// the presses itself. The feature's table of screens must include `Disclaimer`, which asks before a link leaves the
// app.
export { AddressCard } from './address/AddressCard';
export type { TellAddress } from './address/addressRules';
export { ContactDetails } from './contact/ContactDetails';
export type { TellContact } from './contact/kinds';
export { useContactCode } from './contact/useContactCode';
