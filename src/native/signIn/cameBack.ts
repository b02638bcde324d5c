import type { SignInCode } from './redeem';

/** Only browsers end the app while the provider's page is open. For Android, see `onLateReturn`. */
export const takeAnswer = (): SignInCode | undefined => undefined;
