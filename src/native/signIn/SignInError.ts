/** `dismissed`: the provider's page has closed without an answer, perhaps by itself. */
export type SignInFailure = 'closed' | 'dismissed' | 'refused' | 'offline' | 'late';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
