/*
 * Gives the English wording for keeping legal documents: listing, adding, mailing and deleting
 * them. The phone number and the mailing address come from shared modules, so a change there also
 * reaches these sentences.
 */
import type { LegalPaperTexts } from '../../../../src/texts/account/legalPapers';
import { phones } from '../../../../src/texts/phones';
import { addresses } from '../../addresses';

/**
 * Read once, when the module loads, and then a fixed part of the text for members who have no room
 * left.
 */
const { number } = phones.memberServices;

/**
 * Names in brackets stay in the text for later, while values in `${}` are already filled in here.
 * Sending a document has three outcomes with a text each: kept, not kept, and not known yet. The
 * third must not promise either of the others. The limit of 0.6 MB is plain wording, so it doesn't
 * follow a limit set elsewhere.
 */
export const legalPapers: LegalPaperTexts = {
  legalTitle: 'Your legal documents',
  uploadDoc: 'Add a document',
  noPapersTitle: 'No documents yet',
  noPapers: 'Documents that say who may act for this member appear here.',
  namelessPaper: 'Document without a name',
  openPaper: 'Open',
  savePaper: 'Save [name]',
  paperNotSaved: 'We’re sorry. Something went wrong. Please try again.',
  noRoom: 'You have as many documents as we can keep. Delete one to add another.',
  noRoomForPhotos: `You have as many documents as we can keep. Call us at ${number} to have one deleted.`,
  selectCategory: 'What is it?',
  kindMissing: 'Choose what kind of document it is.',
  paperFile: 'File',
  paperLimit: 'One file of up to 0.6 MB. Photos are made smaller by themselves.',
  takePhoto: 'Take a photo',
  choosePhoto: 'Choose a photo',
  chooseFile: 'Choose a file',
  fileMissing: 'Add the file, or a photo of the document.',
  paperNotes: 'Notes',
  mailCopy: `Or mail a copy: ${addresses.documents.line}.`,
  attachBtn: 'Attach',
  paperKept: 'We have your document.',
  paperNotKept: 'The document didn’t reach us. It is still here: try again.',
  paperMaybeKept: 'We don’t know yet whether the document reached us.',
  deletePaper: 'Delete',
  deleteQuestion: 'Delete “[name]”?',
  deleteNote: 'Whoever acts for you with it may need another one.',
  paperKinds: {
    POA: 'Power of attorney',
    LIVING_WILL: 'Living will',
    GUARDIANSHIP: 'Guardianship',
    HEALTH_PROXY: 'Health care proxy',
    OTHER: 'Another document',
  },
};
