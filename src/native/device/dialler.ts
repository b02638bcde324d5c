/** Whether this may be a phone, and no computer. */
export const mayDial = true;
