/** Finding a forgotten user ID. */
export interface UserIdTexts {
  findUserId: string;
  findUserIdNote: string;
  forCaregivers: string;
  findCaregiver: string;
  findCaregiverNote: string;
  lastFour: string;
  lastFourNote: string;
  lastFourMissing: string;

  userIdIs: string;
  userIdFilledIn: string;
  noAccountTitle: string;
  noAccount: string;
  notFoundTitle: string;
  notFound: string;
  delegateNotFound: string;
  checkAgain: string;
}
