import { useChosenPlace } from '@/care/place/useChosenPlace';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';

/** Replaces the list of providers outside the plan's state, because treatments can't be estimated there. */
export function PartAway() {
  const texts = useTexts('providerSearch');
  const { place, goHome } = useChosenPlace();
  // Some members live outside the plan's state.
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
