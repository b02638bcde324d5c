/*
 * Gives the English wording for the apps that may read a member's data: how many there are, how
 * each one stands, and how to stop one.
 */
import type { DataSharingTexts } from '../../../../src/texts/account/dataSharing';

/**
 * Words in brackets, such as [count] or [name], are places for values and must keep their spelling
 * in any rewording. One app has a sentence of its own because '[count] apps' would read wrongly
 * with 1.
 */
export const dataSharing: DataSharingTexts = {
  oneAppReads: 'One app reads your data',
  appsRead: '[count] apps read your data',
  noAppReads: 'No app reads your data',
  appsNote: 'You let them in. You can end that any day.',
  sharingNow: 'Sharing now',
  sharingEnded: 'Ended',
  noAppsHere: 'No apps here.',
  noOutsideApps: 'No app reads your data',
  noOutsideAppsNote: 'When you let an app in, it stands here, and you can end it here.',
  active: 'Active',
  stopped: 'Stopped',
  expired: 'Expired',
  since: 'Since [date].',
  until: 'Until [date].',
  details: 'Details',
  stopSharing: 'Stop sharing',
  keepSharing: 'Keep sharing',
  stopTitle: 'Stop sharing with [name]?',
  stopNote:
    '[name] gets nothing new from then on. What it has already read stays there. Ask [name] to delete it.',
  backToApps: 'Back to all apps',
  activeMeans: 'It reads your data until you stop it.',
  stoppedMeans: 'You stopped it. It gets nothing new.',
  expiredMeans: 'Its time has run out. It gets nothing new.',
};
