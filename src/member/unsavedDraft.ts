/** Under this name the device keeps a letter to the plan until it is among the drafts. */
export const UNSAVED_DRAFT = 'unsavedDraft';
