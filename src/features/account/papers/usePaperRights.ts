import { useSelector } from 'react-redux';
import { dashboard } from '@/member/dashboard';

/** Whoever may only look at somebody's plan adds and deletes nothing. */
export const useMayChangePapers = () =>
  useSelector((root: object) => dashboard.read(root).getDelegateConfigSuccess?.delegateAccess !== 'view');
