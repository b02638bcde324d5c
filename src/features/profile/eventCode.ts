/** Turns "EDIT EMAIL SAVE" into "EDIT_EMAIL_SAVE" for the plan's log. */
export const eventCode = (text: string) =>
  text
    .replace(/[^A-Za-z0-9 ]/g, '')
    .toUpperCase()
    .replace(/ +/g, '_');
