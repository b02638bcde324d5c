let isTyped = false;
addEventListener(
  'input',
  ({ target }) => {
    // While it is shown, the field has another type.
    if (target instanceof Element && target.matches('[type=password], [autocomplete$=password]'))
      isTyped = true;
  },
  true,
);

/** Whether somebody has typed a password since the page was loaded. The browser may offer to store it until the next load. */
export const wasPasswordTyped = () => isTyped;
