/** Whether this device may be a phone rather than a computer. */
export const mayDial = true;
