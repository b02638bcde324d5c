// What the assistant's conversation borrows, so that a card is asked for, checked and charged in one way everywhere.
export { cardProcessor } from './cardProcessor';
export { BankFields } from './methods/BankFields';
export { CardFields } from './methods/CardFields';
export { UnlessUnsettled } from './processing/UnlessUnsettled';
export { type BankForm, bankChecks, type CardForm, cardChecks } from './rules/methodForm';
