import { useState } from 'react';
import { useTexts } from '@/member/texts';
import { wasPlanReached } from '@/services/reach';
import { ErrorMessage } from '../form/ErrorMessage';

/** Below a list that couldn't load more rows, with the reason. */
export function MoreMissing() {
  const { serviceError, connectionError } = useTexts('general');
  const [isLost] = useState(() => !wasPlanReached());
  return <ErrorMessage>{isLost ? connectionError : serviceError}</ErrorMessage>;
}
