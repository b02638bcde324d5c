import { Bubbles } from '@/components/buttons/Bubbles';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useMethodsState } from '../laterPayments';

/** Replaces the list of saved cards and accounts if it is loading, has failed or is empty. */
export function NoMethods({ isMissed = false }: { isMissed?: boolean }) {
  const { noMethods } = useTexts('payments');
  const { state, retry } = useMethodsState();
  return (
    <PageState state={state} shape={<Bubbles />} onRetry={retry}>
      <MessageBanner level={isMissed ? 'error' : 'info'}>{noMethods}</MessageBanner>
    </PageState>
  );
}
