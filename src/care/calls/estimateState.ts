import type { EstimateEntry } from '@/services/member/estimateRecords';

/** A tab for an estimate, whose name is in both fields. */
interface EstimateTab {
  name: string;
  key: string;
}

export const estimateState = {
  sessionIDValue: null as string | null,
  tabs: [] as readonly EstimateTab[],
  selectedHeader: 0,
  /** Names that are already taken. */
  usedNames: [] as readonly string[],
  counter: 0,
  estimatesArray: [] as readonly EstimateEntry[],
  /** Only the estimate that was loaded last. */
  currentEstimate: [] as readonly EstimateEntry[],
  /** The treatment that the stored estimates are for. */
  carePathId: null as string | null,
  /** True once the member has seen the first estimate. */
  preCheckFlag: false,
  /** A provider was chosen on the map, so the list behind it must close too. */
  popBackFromMap: false,
  /** How often the member has chosen a provider. */
  choices: 0,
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
  countChoice: (_nothing: undefined, { choices }: { choices: number }) => ({ choices: choices + 1 }),
} as const;
