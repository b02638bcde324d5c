import { loginOperations, type OlderLogin } from '@/services/login/signIn';
import { olderSessionOperations } from '@/services/older/session';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';

const TELLING = [401, 404, 503];

/** State that the older platform's own sign-in sets. */
export const OLDER_SIGN_IN = {
  touchDisclaimer: [] as readonly string[],
  androidTouchDisclaimer: [] as readonly string[],
};

/** The older platform signs members in by user ID and password, which are passed on and never stored. */
export const olderSignIn = {
  login: {
    request: 'loginRequest',
    success: 'loginSuccess',
    failure: 'loginFailure',
    keys: ['loginFetching', 'loginObject', 'loginError'],
    service: loginOperations.getUser,
    passes: '200',
    gives: ({ data }: ServiceResponse<{ data?: OlderLogin }>) => data?.data ?? {},
    fails: ({ status = 0 }) => (TELLING.includes(status) ? String(status) : 'I am being redirected'),
  },
  /** Tells the older platform which of its pages the member visits. */
  trackMember: {
    request: 'memberTrack',
    success: 'memberTrackSuccess',
    failure: 'memberTrackFailure',
    keys: [null, null, null],
    service: olderSessionOperations.trackMember,
    sideBySide: true,
  },
} as const satisfies Record<string, Call>;

export const keepOlderSignIn = ({
  logoutUrl = '',
  touchIdDescription = [],
  androidTouchIdDescription = [],
}: OlderLogin) => ({
  responseURL: 'login',
  logoutUrl,
  touchDisclaimer: touchIdDescription,
  androidTouchDisclaimer: androidTouchIdDescription,
});
