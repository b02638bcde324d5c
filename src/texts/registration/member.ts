/** A member's new account. */
export interface MemberTexts {
  areYouSureCancelYourRegistration: string;
}
