import type { With } from '../fill';

/** Documents that say who may act for the member. */
export interface LegalPaperTexts {
  legalTitle: string;
  uploadDoc: string;
  noPapersTitle: string;
  noPapers: string;
  namelessPaper: string;
  openPaper: string;
  savePaper: With<'name'>;
  paperNotSaved: string;
  noRoom: string;
  /** Photos don't open in the app, so they can't be deleted there. */
  selectCategory: string;
  kindMissing: string;
  paperFile: string;
  paperLimit: string;
  takePhoto: string;
  choosePhoto: string;
  chooseFile: string;
  fileMissing: string;
  paperNotes: string;
  mailCopy: string;
  attachBtn: string;
  paperKept: string;
  paperNotKept: string;
  paperMaybeKept: string;
  deletePaper: string;
  deleteQuestion: With<'name'>;
  deleteNote: string;
  paperKinds: Readonly<Record<'POA' | 'LIVING_WILL' | 'GUARDIANSHIP' | 'HEALTH_PROXY' | 'OTHER', string>>;
}
