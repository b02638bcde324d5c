/** Only phones get push messages. */
export const startPush = async () => {};
export const showBadge = async (_count: number) => {};
