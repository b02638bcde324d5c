import type { DependentTexts } from '../../../../src/texts/account/dependents';

export const dependents: DependentTexts = {
  dependentSubHeader: 'Las personas de su plan pueden tener su propia cuenta.',
};
