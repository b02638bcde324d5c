/** How the care team's services say that all went well. */
export const isSuccess = (responseCode: unknown) => responseCode === 0 || responseCode === '0';
