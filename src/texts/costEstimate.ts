import type { With } from './fill';

/** The way to the price of a treatment. */
export interface CostEstimateTexts {
  /** "True" offers the way. */
  isSingleService: string;
  isSetsOfService: string;
  progBarStepTitle1: string;
  progBarStepTitle2: string;
  /** From here on it is known how many steps there are. */
  progBarStepTitle3: With<'count'>;
  progBarStepTitle4: With<'count'>;
  progBarStepTitle5: With<'count'>;
  btnContinue: string;
  btnGetStarted: string;
  sosSelect: string;
  lnkEgModal: string;
  /** For whom, and where. */
  headerStep1: string;
  subHeadStep1: string;
  descrStep1: string;
  /** The same for one service alone. */
  costEstimateTitle: string;
  costEstimateTriageHeader: string;
  costEstimateTriageSubtitle: string;
  costEstimateTriageBurlb: string;
  costEstimateSearchTitle: string;
  estimateFor: string;
  estimateNear: string;
  ssCustomLocation: string;
  /** Out of the plan's state. */
  estimateThere: string;
  /** One service or several. */
  headStep2: string;
  ssHeadStep2: string;
  ssDescStep2: string;
  gsHeadStep2: string;
  gsDescStep2: string;
  egTextStep2: string;
  examplesStep2: readonly { key: string }[];
  /** The kind of care. */
  catSelHeaderStep3: string;
  egTextStep3: string;
  examplesStep3: readonly { key: string }[];
  selBodyPartHeaderStep3: string;
  ddBodyPartFieldStep3: string;
  errNoBodyPartSel: string;
  errSvcSelProv: string;
  errSvcSelProv1: string;
  /** The treatment. */
  selCarePathHeaderStep3: string;
  selCarePathSubHeadStep3: string;
  selCarePathDescStep3: string;
  selCarePathDDTitleStep3: string;
  selCarePathDDSelFieldStep3: string;
  errNoCarePathSel: string;
  errSvcDefaultsFailure: string;
  errSvcDefaultsFailure1: string;
  /** One service. */
  costBrowseTitle: string;
  costBrowseDesc: string;
  procedureCategoryTitle: string;
  serviceCategoryTitle: string;
  serviceTypeTitle: string;
  serviceCodeHeader: string;
  continueNext: string;
}
