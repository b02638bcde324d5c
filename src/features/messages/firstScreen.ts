interface Opened {
  screen?: string;
  caseId?: string;
}

/** The screen that the route opens instead of the folders. "composeMail" starts a new message. */
export const firstScreen = ({ screen, caseId }: Opened) =>
  caseId ? 'messageDetails' : screen === 'composeMail' ? 'composeFlow' : undefined;
