/** Push messages go to phones. */
export const startPush = async () => {};
export const clearBadge = async () => {};
