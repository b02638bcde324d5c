// How the member's consents stand, for pages that sum them up.
export { choicesIn } from './consents/choices';
