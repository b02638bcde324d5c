import { useSelector } from 'react-redux';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { Page } from '@/services/member/page';
import type { GrowingVariant } from './GrowingVariant';
import { changed, type GrowingView, grown, questionOf, wholeList } from './growingView';

/** The visible records, and how the member can change them. They stay while more of the same list loads. */
export function useGrowingList<Item extends { id: string }>(
  variant: GrowingVariant<Item>,
  toTop: () => void,
) {
  const { slice, list, more, sections } = variant;
  const [view, setView] = useKeptState<GrowingView>('view', wholeList);
  const question = questionOf(view, sections);
  const { state, answer, retry } = useAnswer(slice, view.isGrown ? more : list, question);
  const held = useSelector((root: object) => slice.read(root)[list.keys[1]]);
  const given: Page<Item> | null = answer ?? (view.isGrown ? held : null);

  const show = (change: Partial<GrowingView>) => {
    setView(changed(view, change));
    toTop();
  };
  return {
    view,
    page: given?.data ? given : null,
    question,
    state: listState(given ? 'shown' : state, given?.data),
    /** The state of the records that the member asked for last. */
    asked: state,
    retry,
    show,
    showAll: () => show({ chosen: {}, sortType: null, sortOrder: null, search: '' }),
    grow: (shown: number) => setView(grown(view, shown)),
  } as const;
}
