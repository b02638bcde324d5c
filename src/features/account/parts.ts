// Parts that the onboarding shares, so that consents are given, withdrawn and summed up the same way everywhere. Each
// page logs the presses itself.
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
