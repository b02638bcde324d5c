// How the home tells the plan what new members do with their first steps.
export { getDashboardPageItems, getDashboardPromptItems } from './events';
export { useRecordStep } from './useRecordStep';
