/** Makes a screen reader read a field together with its error, the `ErrorMessage` with this id. */
export const tiedTo = (id: string, error: string | undefined): object => ({
  'aria-invalid': Boolean(error),
  'aria-describedby': error ? id : undefined,
});
