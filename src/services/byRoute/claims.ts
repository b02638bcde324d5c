import { appealOperations } from '../member/appeals';
import { authorizationOperations } from '../member/authorizations';
import { olderClaimOperations } from '../older/claims';
import { byRoute } from '../platform';

export const getAppeals = byRoute({
  digital: appealOperations.getAppeals,
  U65: appealOperations.getAppeals,
  legacy: appealOperations.getOlderAppeals,
});

export const getAuthorizationsList = byRoute({
  digital: authorizationOperations.getAuthorizationsList,
  U65: authorizationOperations.getAuthorizationsList,
  legacy: olderClaimOperations.getAuthorizationsList,
});
