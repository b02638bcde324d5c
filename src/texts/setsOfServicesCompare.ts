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
  deleteQuestion: string;
  deleted: string;
  copied: string;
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
  inOrder: string;
  /** "[services]" have nobody yet. */
  incomplete: string;
  othersIncomplete: string;
  identical: string;
  /** Who does a part. */
  selectProvider: string;
  notSaved: string;
  saveUnknown: string;
  seeEstimate: string;
  notChosen: string;
  officePhone: string;
  officePhoneWrong: string;
  hospitalsOf: string;
  noHospitals: string;
  /** Prices. */
  notAvailableLabel: string;
  outsideCost: string;
  outsideUnknown: string;
  /** Side by side. */
  compareTitle: string;
  /** "[name]" costs "[difference]" less than the next one: "[least]" instead of "[other]". */
  costsLess: string;
  insteadOf: string;
  costsLeast: string;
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
  takeOutQuestion: string;
  takeOutLast: string;
  errNoCostHdr: string;
  errNoCostCont: string;
  errPgBackbtn: string;
}
