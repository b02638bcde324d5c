/** Browsers count the taps at one place themselves. */
export const isSecondTap = ({ nativeEvent }: { nativeEvent: object }) =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1;

const BUTTONS = 'button, a, [role=button], [role=link], [role=tab], [role=radio], [role=menuitem]';
let isOnButton = false;

/** With a mouse, the second one would mark the text of the page that the first has opened. */
document.addEventListener(
  'mousedown',
  event => {
    if (event.detail < 2)
      isOnButton = event.target instanceof Element && event.target.closest(BUTTONS) !== null;
    else if (isOnButton) event.preventDefault();
  },
  true,
);
