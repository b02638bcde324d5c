import type { With } from './fill';

/** The steps to the price of a treatment. */
export interface CostEstimateTexts {
  /** "True" if this type of estimate is offered. */
  isSingleService: string;
  isSetsOfService: string;
  progBarStepTitle1: string;
  progBarStepTitle2: string;
  /** The number of steps is known from here on. */
  progBarStepTitle3: With<'count'>;
  progBarStepTitle4: With<'count'>;
  progBarStepTitle5: With<'count'>;
  btnContinue: string;
  btnGetStarted: string;
  sosSelect: string;
  lnkEgModal: string;
  /** Who needs the care, and where. */
  headerStep1: string;
  subHeadStep1: string;
  descrStep1: string;
  /** The same for a single service. */
  costEstimateTitle: string;
  costEstimateTriageHeader: string;
  costEstimateTriageSubtitle: string;
  costEstimateTriageBurlb: string;
  costEstimateSearchTitle: string;
  estimateFor: string;
  estimateNear: string;
  ssCustomLocation: string;
  /** Outside the plan's state. */
  estimateThere: string;
  /** Choosing between one service and several. */
  headStep2: string;
  ssHeadStep2: string;
  ssDescStep2: string;
  gsHeadStep2: string;
  gsDescStep2: string;
  egTextStep2: string;
  examplesStep2: readonly { key: string }[];
  /** Choosing the type of care. */
  catSelHeaderStep3: string;
  egTextStep3: string;
  examplesStep3: readonly { key: string }[];
  selBodyPartHeaderStep3: string;
  ddBodyPartFieldStep3: string;
  errNoBodyPartSel: string;
  errSvcSelProv: string;
  errSvcSelProv1: string;
  /** Choosing the treatment. */
  selCarePathHeaderStep3: string;
  selCarePathSubHeadStep3: string;
  selCarePathDescStep3: string;
  selCarePathDDTitleStep3: string;
  selCarePathDDSelFieldStep3: string;
  errNoCarePathSel: string;
  errSvcDefaultsFailure: string;
  errSvcDefaultsFailure1: string;
  /** Choosing a single service. */
  costBrowseTitle: string;
  costBrowseDesc: string;
  procedureCategoryTitle: string;
  serviceCategoryTitle: string;
  serviceTypeTitle: string;
  serviceCodeHeader: string;
  continueNext: string;
}
