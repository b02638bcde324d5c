/** `dismissed`: the provider's page has closed without an answer, perhaps by itself. */
export type SignInFailure = 'closed' | 'dismissed' | 'refused' | 'offline' | 'late';

/** How a provider answers if the member has chosen "Cancel" on its page. */
export const CANCELED = 'access_denied';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
