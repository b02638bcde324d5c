// What the first steps of a new member borrow, so that consents are given, taken back and summed up in one way everywhere.
// Each page tells its own log of the presses.
export { CallsCard } from './consents/CallsCard';
export { ConsentStep } from './consents/ConsentStep';
export type { TellConsent } from './consents/cardProps';
export { choicesIn } from './consents/choices';
export { PaperlessCard } from './consents/PaperlessCard';
export { PartnerCard } from './consents/PartnerCard';
export { PlanCard } from './consents/PlanCard';
export { SavedNotice } from './consents/SavedNotice';
export { SavingTrouble } from './consents/SavingTrouble';
export { useConsentItems } from './consents/useConsentItems';
export { useConsents } from './consents/useConsents';
