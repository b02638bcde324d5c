import { createSelector } from 'reselect';
import { dashboard } from '@/member/dashboard';
import { getMemberContractInfo } from '@/member/plan/memberInfo';
import { arrange } from './shortcutEditing';

const NONE: readonly never[] = [];

/** All shortcuts that the home can show, as stored by the back end. */
export const getSavedShortcuts = (root: object) => dashboard.read(root).config?.data?.springboard ?? NONE;

/** The same list with the member's unsaved changes. */
export const getEditedShortcuts = createSelector(
  [getSavedShortcuts, (root: object) => dashboard.read(root).dashboardItems],
  (saved, edited) => (edited.length ? edited : arrange(saved)),
);

/** Identifies whose home is changed. */
export function getShortcutOwner(root: object) {
  const { partyId, dashboardPrefs } = dashboard.read(root);
  const standard = getMemberContractInfo(root)?.isHMO ? 'HMO_Default' : 'PPO_Default';
  return { partyId: partyId || null, personaId: dashboardPrefs?.personaId || standard };
}
