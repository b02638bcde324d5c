/** Lets a screen reader say with a field what is wrong with it: the `ErrorMessage` of this id. */
export const tiedTo = (id: string, error: string | undefined): object => ({
  'aria-invalid': Boolean(error),
  'aria-describedby': error ? id : undefined,
});
