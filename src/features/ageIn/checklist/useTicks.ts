/*
 * Saves ticks one task at a time and tells the checklist how each is doing. `done` goes through
 * `useKeptState`, while `sending` is plain state of this component. The refs beside them give
 * calls that overlap the latest values, which the state captured in an older render can't.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { ChecklistTask, Timing } from '@/services/member/ageIn';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { textByKey } from '@/texts/textByKey';
import { ageInModule } from '../state';
import { useRecordStep } from '../useRecordStep';

type Sending = 'saving' | 'lost';

/**
 * Marks tasks as done. The mark appears once the plan has saved it. If that fails, the member is told and can try
 * again.
 */
export function useTicks() {
  const dispatch = useDispatch();
  const texts = useTexts('ageInData');
  const record = useRecordStep('MEDICARE_PERSONALIZED_CHECKLIST');
  const isHere = useIsHere();
  const [done, setDone] = useKeptState<readonly string[]>('done', []);
  const [sending, setSending] = useState<Readonly<Record<string, Sending | undefined>>>({});
  /** Two tasks may be saved at the same time. */
  const saved = useRef(done);
  // Changes at once, unlike state, so a second press before the next render doesn't send the same
  // task twice.
  const running = useRef(new Set<string>());

  const tick = async ({ id, title }: ChecklistTask, timing: Timing) => {
    // Comes before the check, so pressing the action of a task that is already done is still
    // recorded.
    record(id);
    if (saved.current.includes(id) || running.current.has(id)) return;
    running.current.add(id);
    // Builds on the latest state, so that a task that ends doesn't wipe the state of another one
    // still being saved.
    const show = (state?: Sending) => setSending(others => ({ ...others, [id]: state }));
    show('saving');
    const { ended } = await ask(
      { dispatch },
      ageInModule.actions.postStandardChecklistRequest({
        completedChecklist: [{ [timing]: [{ id, title, status: 'Complete' }] }],
      }),
    );
    running.current.delete(id);
    if (ended === 'void') return;
    const isSaved = ended === 'succeeded';
    if (isSaved) {
      // If tasks a and b are saved together, the first to end gives [a] and the second [a, b].
      // Starting from `done` instead, the second would drop a.
      saved.current = [...saved.current, id];
      setDone(saved.current);
    } else if (!isHere.current) {
      // Names the task, because the member has left the checklist and can't see the error at its
      // box.
      showAlert({ message: fill(texts.tickLostElsewhere, { task: textByKey(texts, id) }) });
    }
    show(isSaved ? undefined : 'lost');
  };
  return { done, sending, tick };
}
