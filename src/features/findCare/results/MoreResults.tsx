import { AppButton } from '@/components/buttons/AppButton';
import { Bubbles } from '@/components/buttons/Bubbles';
import { MoreMissing } from '@/components/lists/MoreMissing';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import type { Results } from './useResults';

/** Below a growing list: how many results are shown, and a button for more. */
export function MoreResults({ results: { providers, total, growth, grow, retry } }: { results: Results }) {
  const { viewMore, shownOf } = useWords();
  const { tryAgain } = useTexts('general');
  const hasFailed = growth === 'failed';
  if (growth === 'loading') return <Bubbles />;
  return (
    <>
      <AppText variant="note">{shownOf(providers.length, total)}</AppText>
      {hasFailed ? <MoreMissing /> : null}
      {hasFailed ? <AppButton kind="outlined" title={tryAgain} onPress={retry} /> : null}
      {!hasFailed && providers.length < total ? (
        <AppButton kind="outlined" title={viewMore} onPress={grow} />
      ) : null}
    </>
  );
}
