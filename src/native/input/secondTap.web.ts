/** Browsers count repeated clicks themselves. */
export const isSecondTap = ({ nativeEvent }: { nativeEvent: object }) =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1;

const BUTTONS = 'button, a, [role=button], [role=link], [role=tab], [role=radio], [role=menuitem]';
let isOnButton = false;

/** With a mouse, the second click would select text on the page that the first one has opened. */
document.addEventListener(
  'mousedown',
  event => {
    if (event.detail < 2)
      isOnButton = event.target instanceof Element && event.target.closest(BUTTONS) !== null;
    else if (isOnButton) event.preventDefault();
  },
  true,
);
