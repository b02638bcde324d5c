/** Finding a user ID again. */
export interface UserIdTexts {
  userIdIs: string;
}
