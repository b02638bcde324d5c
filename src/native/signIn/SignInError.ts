/** `blocked`: the browser opens no window, for it has been too long since the press, or the member forbids it. */
export type SignInFailure = 'closed' | 'refused' | 'offline' | 'late' | 'blocked';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
