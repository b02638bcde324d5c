/** Turns "EDIT EMAIL SAVE" into "EDIT_EMAIL_SAVE" for the plan's log. */
export const eventCode = (text: string) =>
  text
    .replace(/[^\p{L}\d ]/gu, '')
    .toUpperCase()
    .replace(/ +/g, '_');
