/**
 * `dismissed`: the provider's page has closed without an answer, perhaps by itself. `blocked`: the browser opens no window, because the press was too long ago or the member forbids it. `unanswered`: nobody
 * seems to be in front of the page any more.
 */
export type SignInFailure =
  'closed' | 'dismissed' | 'refused' | 'offline' | 'late' | 'blocked' | 'unanswered';

export class SignInError extends Error {
  constructor(readonly reason: SignInFailure) {
    super(reason);
  }
}
