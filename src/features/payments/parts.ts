// Parts that the assistant shares, so that cards are entered, checked and charged the same way everywhere.
export { cardProcessor } from './cardProcessor';
export { BankFields } from './methods/BankFields';
export { CardFields } from './methods/CardFields';
export { UnlessUnsettled } from './processing/UnlessUnsettled';
export { type BankForm, bankChecks, type CardForm, cardChecks } from './rules/methodForm';
