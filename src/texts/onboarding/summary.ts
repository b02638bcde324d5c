/** The pages at the end of a task: what is done, and what is left to do. */
export interface SummaryTexts {
  surveyEnd: string;
  tourEnd: string;
  accountEnd: string;
  hraCompletedTitle: string;
  hraCompletedDescription: string;
  leftToDo: string;
  nothingLeft: string;
  backToHome: string;

  /** The second text is for members of employer plans and older plans, because somebody else signed them up. */
  finishAccountHeader: string;
  finishAccountHeaderGrpPreAca: string;
  finishAccountSubHeader: string;
  finishAccountSubHeaderGrpPreAca: string;
  dashboardSection1ButtonM: string;
  dashboardSection2ButtonGrpPreAca: string;

  dashboardSection2GrpPreAca: string;
  explorePlan: string;
  explorePlanGrpPreAca: string;
  explorePlanDesc: string;
  explorePlanDescriptionGroup: string;
  explorePlanDescriptionIU65: string;
  dashboardSection2ButtonMORV: string;
  learnMoreButtonGrpPreAca: string;
  learnMoreButton: string;
  exploreNow: string;

  pcpTitle: string;
  pcpTitlePPO: string;
  pcpModuleDesc: string;
  pcpModuleDescPPO: string;
  pcpModuleDescButton: string;
  /** Also about the doctor, after the account is set up. */
  accountCompletePrimaryCareLabel: string;
  accountCompletePrimaryCareLabelPPO: string;
  healthSurveyDesc: string;
  healthSurveyButton: string;

  contactSection: string;
  communicationSection: string;
}
