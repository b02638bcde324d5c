interface Opened {
  screen?: string;
  caseId?: string;
}

/** What the route opens instead of the folders: "composeMail" begins a new message. */
export const firstScreen = ({ screen, caseId }: Opened) =>
  caseId ? 'messageDetails' : screen === 'composeMail' ? 'composeFlow' : undefined;
