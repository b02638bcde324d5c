/** Only browsers load the app afresh after a session. */
export const leaveForPage = (_left: object) => {};
export const takeLeft = <Left extends object>(): Left | undefined => undefined;
