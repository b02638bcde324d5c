import type { With } from './fill';
/** Estimates of one treatment: built, priced and compared. */
export interface SetsOfServicesCompareTexts {
  /** "[name]" is that of an estimate. */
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
  /** Nobody knows yet whether a copy or a deletion was done. */
  changeUnknown: string;
  lookAgain: string;
  /** It was done after the member had left. */
  doneMeanwhile: string;
  mostEstimates: string;
  addProvider: string;
  changeProvider: string;
  changeQuestion: string;
  /** "[place]" was taken out of the estimate, as the new doctor doesn't work there. */
  chooseAgain: With<'place'>;
  inOrder: string;
  /** "[services]" have nobody yet. */
  incomplete: With<'services'>;
  othersIncomplete: string;
  /** The same where it is known which ones: "B", or "B, C". */
  oneIncomplete: With<'name'>;
  someIncomplete: With<'names'>;
  compareOthers: With<'one' | 'other'>;
  identical: string;
  /** Who does a part. */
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
  /** Follows it, unless the year's maximum is reached. */
  mayPayMore: string;
  /** Why a part costs nothing. */
  pastLimit: string;
  notAvailableLabel: string;
  outsideCost: string;
  outsideUnknown: string;
  /** Side by side. */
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
