import { useChosenPlace } from '@/care/place/useChosenPlace';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';

/** In place of a list that nobody has: outside of the plan's state, no treatment is estimated. */
export function PartAway() {
  const texts = useTexts('providerSearch');
  const { place, goHome } = useChosenPlace();
  // Some members live there.
  const isAway = place?.selectedLocation !== 'homeLocation';
  return (
    <PageState
      state="empty"
      title={texts.partAwayTitle}
      message={texts.partAwayText}
      action={goHome && isAway ? { title: texts.searchAnyway, onPress: goHome } : undefined}
    />
  );
}
