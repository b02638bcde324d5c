import { sessionOperations } from '../../src/services/member/session';
import { answer } from '../answering';

/** Signs the member in on the plan's own pages. */
answer(sessionOperations, { mobApi: () => ({}), ssmCookiePolling: () => ({}) });
