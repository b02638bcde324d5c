import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import type { Frame } from '../member/steps';
import { useHelp } from './useHelp';

/** What the pages of a new account have in common: the header, the help button and the progress. */
export function useFrame(names: readonly string[], position: number, onBack: () => void): Frame {
  const { createAccount: header } = useTexts('login');
  const words = useWords();
  const action = useHelp();
  return {
    header,
    action,
    step: position + 1,
    count: names.length,
    progress: (
      <>
        <AppText variant="smallBold">{words.step(position + 1, names.length)}</AppText>
        {` · ${names[position]}`}
      </>
    ),
    onBack,
  };
}
