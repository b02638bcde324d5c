import type { EstimateEntry } from '@/services/member/estimateRecords';

/** A tab for each estimate: both fields hold its name. */
interface EstimateTab {
  name: string;
  key: string;
}

export const estimateState = {
  sessionIDValue: null as string | null,
  tabs: [] as readonly EstimateTab[],
  selectedHeader: 0,
  /** Names that a new estimate may not take. */
  usedNames: [] as readonly string[],
  counter: 0,
  estimatesArray: [] as readonly EstimateEntry[],
  /** The estimate that was loaded last, alone. */
  currentEstimate: [] as readonly EstimateEntry[],
  /** The treatment whose estimates are held. */
  carePathId: null as string | null,
  /** True once the member has the first estimate before them. */
  preCheckFlag: false,
  /** A provider was chosen on the map: the list behind it is to close too. */
  popBackFromMap: false,
};

export const estimateSetters = {
  sessionIdCapture: 'sessionIDValue',
  changeTabs: 'tabs',
  changeSelectedHeader: 'selectedHeader',
  changeUsedNames: 'usedNames',
  changeCounter: 'counter',
  updateEstimatesArray: 'estimatesArray',
  updateCurrentEstimate: 'currentEstimate',
  updateCarePathId: 'carePathId',
  actionPreCheckFlag: 'preCheckFlag',
  changePopBackFromMap: 'popBackFromMap',
} as const;
