/** Doctors and other places of care. */
export interface CareTeamTexts {
  urgentCareCenters: string;
}
