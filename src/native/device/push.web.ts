/** Push messages go to phones. */
export const startPush = async () => {};
export const showBadge = async (_count: number) => {};
