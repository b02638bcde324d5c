import { Bubbles } from '@/components/buttons/Bubbles';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useMethodsState } from '../laterPayments';

/** In the place of saved cards and accounts: they are on their way, can't be shown, or there are none. */
export function NoMethods({ isMissed = false }: { isMissed?: boolean }) {
  const { noMethods } = useTexts('payments');
  const { state, retry } = useMethodsState();
  return (
    <PageState state={state} shape={<Bubbles />} onRetry={retry}>
      <MessageBanner level={isMissed ? 'error' : 'info'}>{noMethods}</MessageBanner>
    </PageState>
  );
}
