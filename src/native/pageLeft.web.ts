/**
 * A member may go on to another address without signing out. Browsers keep the page as it was, for whoever presses
 * "back" next: here it starts anew, and shows nothing until then.
 */
addEventListener('pagehide', ({ persisted }) => {
  document.body.hidden = persisted;
});
addEventListener('pageshow', ({ persisted }) => {
  if (persisted) location.reload();
});
