import { useKeptAtRest } from '@/components/form/useKeeping';
import type { Draft } from '@/services/member/compose';
import { hasWords } from './drafts';
import type { useDraftKeeping } from './useDraftKeeping';

interface Written {
  /** As it stands on the page now. */
  draft: Draft;
  /** Whether there is something that nobody has saved. */
  isWritten: boolean;
  /** It is on its way, or has arrived. */
  isSent?: boolean;
}

/** Keeps a copy on the device of what a member is writing to the plan, for when the app or the session ends. */
export function useCopy(
  { hold, forget }: Pick<ReturnType<typeof useDraftKeeping>, 'hold' | 'forget'>,
  { draft, isWritten, isSent = false }: Written,
) {
  useKeptAtRest(JSON.stringify(draft), !isSent, () => {
    if (isWritten && hasWords(draft)) hold();
    else forget();
  });
}
