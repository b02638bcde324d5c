// Shared with the older statements, so that the savings account looks the same in both places.
export { SavingsSums, sumsIn } from './older/SavingsSums';
