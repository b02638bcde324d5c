/** "EDIT EMAIL SAVE" goes to the plan's log as "EDIT_EMAIL_SAVE". */
export const eventCode = (text: string) =>
  text
    .replace(/[^A-Za-z0-9 ]/g, '')
    .toUpperCase()
    .replace(/ +/g, '_');
