import { useState } from 'react';
import { useTexts } from '@/member/texts';
import { wasPlanReached } from '@/services/reach';
import { ErrorMessage } from '../form/ErrorMessage';

/** Under a list that could not grow, and why. */
export function MoreMissing() {
  const { serviceError, connectionError } = useTexts('general');
  const [isLost] = useState(() => !wasPlanReached());
  return <ErrorMessage>{isLost ? connectionError : serviceError}</ErrorMessage>;
}
