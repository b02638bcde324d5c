/** What the member has set up, what is left to do, and the way home. */
export function AccountSetupCompleted() {
  return null;
}
