/** What a link needs to work from a keyboard: browsers only press those that are anchors. */
export const linkKeys = (press: (event: never) => void): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || event.repeat || event.target !== event.currentTarget) return;
    event.preventDefault();
    press(event as never);
  },
});
