// What the home shows of next year's plan.
export { RenewalRow } from './RenewalRow';
