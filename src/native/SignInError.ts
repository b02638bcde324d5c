export type SignInFailure = 'closed' | 'refused' | 'offline' | 'late';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
