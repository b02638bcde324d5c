/** What the response codes say. */
export const STATUS = {
  done: '000',
  /** The user ID and the password may be taken, with a remark that only the web page shows. */
  doneWithRemark: '087',
  noMatch: '001',
  /** The token no longer counts: this person has to begin again. */
  tokenExpired: '057',
  /** The plan knows this person, who has no account yet. */
  noAccount: '100',
  hasAccount: '101',
  userIdTaken: '102',
  codeWrong: '110',
  codeExpired: '111',
  /** Too many wrong tries. */
  locked: '115',
  /** Neither an address for a code nor questions. */
  noWayToProve: '409',
} as const;

/** Part of every answer that tells how it went. */
export interface Judged {
  responseCode?: string;
  /** With `locked`: when the next try counts. */
  retryAfterMinutes?: number;
}

/** Most answers put it into a record of its own. */
export interface JudgedInside {
  response?: Judged;
}
