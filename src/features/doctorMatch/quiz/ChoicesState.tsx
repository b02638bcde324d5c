import { AppButton } from '@/components/buttons/AppButton';
import { Bubbles } from '@/components/buttons/Bubbles';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import type { useMatchChoices } from './useMatchChoices';

/** Replaces options that are loading or failed to load. The member can continue without them. */
export function ChoicesState({ state, retry }: Pick<ReturnType<typeof useMatchChoices>, 'state' | 'retry'>) {
  const { choicesFailed } = useTexts('doctorMatch');
  const { tryAgain } = useTexts('general');
  if (state === 'loading') return <Bubbles />;
  return (
    <>
      <MessageBanner level="warning">{choicesFailed}</MessageBanner>
      <AppButton kind="outlined" title={tryAgain} onPress={retry} />
    </>
  );
}
