/** What a link inside a sentence needs to work from a keyboard. */
export const linkKeys = (press: (event: never) => void): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') press(event as never);
  },
});
