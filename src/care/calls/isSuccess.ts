/** Whether this is the care team services' code for success. */
export const isSuccess = (responseCode: unknown) => responseCode === 0 || responseCode === '0';
