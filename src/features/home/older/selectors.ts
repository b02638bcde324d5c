import { dashboard } from '@/member/dashboard';
import { getMemberContractInfo } from '@/member/plan/memberInfo';
import { createSelector } from '@/slices/createSelector';
import { arrange } from './shortcutEditing';

const NONE: readonly never[] = [];

/** Everything that may stand on the home, as the back end has it. */
export const getSavedShortcuts = (root: object) => dashboard.read(root).config?.data?.springboard ?? NONE;

/** The same as the member has it now, before it is saved. */
export const getEditedShortcuts = createSelector(
  [getSavedShortcuts, (root: object) => dashboard.read(root).dashboardItems],
  (saved, edited) => (edited.length ? edited : arrange(saved)),
);

/** Whose home a change is for. */
export function getShortcutOwner(root: object) {
  const { partyId, dashboardPrefs } = dashboard.read(root);
  const standard = getMemberContractInfo(root)?.isHMO ? 'HMO_Default' : 'PPO_Default';
  return { partyId: partyId || null, personaId: dashboardPrefs?.personaId || standard };
}
