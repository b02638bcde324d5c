let isTyped = false;
addEventListener(
  'input',
  ({ target }) => {
    if (target instanceof HTMLInputElement && target.type === 'password') isTyped = true;
  },
  true,
);

/** Whether somebody has typed a password since the page was loaded. The browser may offer to store it until the next load. */
export const wasPasswordTyped = () => isTyped;
