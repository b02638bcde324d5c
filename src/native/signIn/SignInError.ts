/** `blocked`: the browser opens no window, because the press was too long ago or the member forbids it. */
export type SignInFailure = 'closed' | 'refused' | 'offline' | 'late' | 'blocked';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
