/** The meaning of the response codes. */
export const STATUS = {
  done: '000',
  /** The user ID and password are accepted, with a remark that only the website shows. */
  doneWithRemark: '087',
  noMatch: '001',
  /** The token has expired, so this person must start again. */
  tokenExpired: '057',
  /** The plan knows this person, who has no account yet. */
  noAccount: '100',
  hasAccount: '101',
  userIdTaken: '102',
  codeWrong: '110',
  codeExpired: '111',
  /** Too many failed attempts. */
  locked: '115',
  /** There is neither an address for a code nor any questions. */
  noWayToProve: '409',
} as const;

/** Part of every response that reports success or failure. */
export interface Judged {
  responseCode?: string;
  /** With `locked`: when the next attempt is allowed. */
  retryAfterMinutes?: number;
}

/** Most responses wrap it in a record of its own. */
export interface JudgedInside {
  response?: Judged;
}
