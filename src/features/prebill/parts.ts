// Shown on the home for next year's plan.
export { RenewalRow } from './RenewalRow';
