import { createSelector } from 'reselect';
import { getMemberContractPlanName } from '../plan/memberFlags';
import { getPermissions } from './permissions';

/** Which answers about themselves members may change. Members of employers' groups have separate rights. */
export const getAnswerRights = createSelector(
  [getPermissions, (root: object) => getMemberContractPlanName(root).isMPPorASOGroup],
  (rules, isOfEmployer) => {
    const { ruleSet, reld, education } = rules ?? {};
    const own = ruleSet?.personalInfo?.demographicInfo;
    if (isOfEmployer)
      return {
        ethnicity: own?.editEthnicity === true,
        race: own?.editRace === true,
        education: own?.editEducationLevel === true,
        disability: own?.editDisabilityStatus === true,
      };
    return {
      ethnicity: reld?.ethnicity === 'edit',
      race: reld?.race === 'edit',
      education: education === 'edit',
      disability: reld?.disability === 'edit',
    };
  },
);
