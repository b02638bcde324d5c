import { useSelector } from 'react-redux';
import { mayOnlyLook } from '@/member/memberInfo';

/** Whoever may only look at somebody's plan adds and deletes nothing. */
export const useMayChangePapers = () => !useSelector(mayOnlyLook);
