// Lets the home log what new members do with their tasks.
export { getDashboardPageItems, getDashboardPromptItems } from './events';
export { useRecordStep } from './useRecordStep';
