import type { With } from './fill';
/** Estimates for one treatment: building, pricing and comparing them. */
export interface SetsOfServicesCompareTexts {
  estimate: string;
  builderText: string;
  viewEstBtn: string;
  compare2EstBtn: string;
  compare3EstBtn: string;
  viewThisOne: string;
  addEstimate: string;
  copyEstimate: string;
  deleteEstimate: string;
  deleteQuestion: With<'name'>;
  deleted: With<'name'>;
  copied: With<'name'>;
  notDone: string;
  /** It isn't known yet whether an estimate was copied or deleted. */
  changeUnknown: string;
  /** The change was made after the member had left the page. */
  doneMeanwhile: string;
  mostEstimates: string;
  addProvider: string;
  changeProvider: string;
  changeQuestion: string;
  /** "[place]" was removed from the estimate because the new doctor doesn't work there. */
  chooseAgain: With<'place'>;
  inOrder: string;
  /** "[services]" don't have a provider yet. */
  incomplete: With<'services'>;
  othersIncomplete: string;
  /** The same if it is known which estimates they are: "B", or "B, C". */
  oneIncomplete: With<'name'>;
  someIncomplete: With<'names'>;
  compareOthers: With<'one' | 'other'>;
  identical: string;
  /** Choosing who does a part. */
  selectProvider: string;
  notSaved: string;
  saveUnknown: string;
  seeEstimate: string;
  notChosen: string;
  hospitalsOf: string;
  noHospitals: string;
  /** Prices. */
  notABill: string;
  whatItCounts: string;
  noPrice: string;
  choosePriced: string;
  /** "[parts]" have no price. */
  partsWithoutPrice: With<'parts'>;
  /** Shown after it, unless the year's maximum is reached. */
  mayPayMore: string;
  /** Why a part costs nothing. */
  pastLimit: string;
  notAvailableLabel: string;
  outsideCost: string;
  outsideUnknown: string;
  /** Comparing estimates side by side. */
  compareTitle: string;
  /** "[name]" costs "[difference]" less than the next one: "[least]" instead of "[other]". */
  costsLess: With<'name' | 'difference'>;
  insteadOf: With<'least' | 'other'>;
  costsLeast: With<'name' | 'least'>;
  costTheSame: string;
  swipe: string;
  youPayAbout: string;
  total: string;
  whoDoesWhat: string;
  quitTitle: string;
  quitQuestion: string;
  quit: string;
  compEstcostDetails: string;
  takeOut: string;
  takeOutQuestion: With<'name'>;
  takeOutLast: string;
  noPriceYet: With<'name'>;
  errNoCostHdr: string;
  errNoCostCont: string;
  errPgBackbtn: string;
}
