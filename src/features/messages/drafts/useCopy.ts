import { useKeptAtRest } from '@/components/form/useKeeping';
import type { Draft } from '@/services/member/compose';
import { hasWords } from './drafts';
import type { useDraftKeeping } from './useDraftKeeping';

interface Written {
  /** The letter's current content. */
  draft: Draft;
  /** Whether there are unsaved changes. */
  isWritten: boolean;
  /** The letter is being sent, or has been sent. */
  isSent?: boolean;
}

/** Stores a copy of the member's letter on the device, in case the app or the session ends. */
export function useCopy(
  { hold, forget }: Pick<ReturnType<typeof useDraftKeeping>, 'hold' | 'forget'>,
  { draft, isWritten, isSent = false }: Written,
) {
  useKeptAtRest(JSON.stringify(draft), !isSent, () => {
    if (isWritten && hasWords(draft)) hold();
    else forget();
  });
}
