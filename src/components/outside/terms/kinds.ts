export const TOU_TYPES = {
  INITIAL_LOGIN_TOU: 'INITIAL_LOGIN_TOU',
  EMAIL_TOU: 'EMAIL_TOU',
  SMS_TOU: 'SMS_TOU',
  THIRD_PARTY_LINK_TOU: 'THIRD_PARTY_LINK_TOU',
  WALLET_TOU: 'WALLET_TOU',
} as const;

export type TermsKind = keyof typeof TOU_TYPES;

interface Generation {
  /** The text's share of the height of an upright phone. */
  textShare: number;
  /** The terms for wallets come from the back end. */
  loadsWalletTerms: boolean;
  /** Checking the box is enough, without scrolling to the end. */
  tickIsEnough: boolean;
  /** The host is told of a refusal before it is saved, and again afterwards. */
  declinesAtOnce: boolean;
}

/** How the terms of older account screens differ. */
export const GENERATIONS = {
  current: {
    textShare: 0.507,
    loadsWalletTerms: false,
    tickIsEnough: false,
    declinesAtOnce: true,
  },
  older: {
    textShare: 0.35,
    loadsWalletTerms: true,
    tickIsEnough: true,
    declinesAtOnce: false,
  },
} satisfies Record<string, Generation>;

export type TermsGeneration = keyof typeof GENERATIONS;
