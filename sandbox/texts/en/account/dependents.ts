/*
 * Gives the English line about accounts for others on the plan.
 */
import type { DependentTexts } from '../../../../src/texts/account/dependents';

export const dependents: DependentTexts = {
  dependentSubHeader: 'People on your plan can have an account of their own.',
};
