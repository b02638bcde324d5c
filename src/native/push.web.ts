/** Push messages go to phones. */
export const startPush = async () => {};
