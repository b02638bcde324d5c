/*
 * Pure type declarations, erased when compiled, so the wording itself must come from an object
 * that satisfies them. Plain strings are complete as they stand, while With entries name the value
 * they still need.
 */
import type { With } from '../fill';

/** Other companies' apps that read the member's data. */
export interface DataSharingTexts {
  appsRead: With<'count'>;
  noAppReads: string;
  appsNote: string;
  appsTip: string;
  learnAboutApps: string;
  sharingNow: string;
  sharingEnded: string;
  noAppsHere: string;
  noOutsideApps: string;
  noOutsideAppsNote: string;
  active: string;
  stopped: string;
  expired: string;
  since: With<'date'>;
  until: With<'date'>;
  details: string;
  stopSharing: string;
  dataSharingRemoveButton: string;
  keepSharing: string;
  stopTitle: With<'name'>;
  stopNote: With<'name'>;
  backToApps: string;
  activeMeans: string;
  stoppedMeans: string;
  expiredMeans: string;
}
