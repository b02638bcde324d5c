import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { isDental } from '@/care/select/planType';
import { myCareTeam } from '@/care/state';
import { Chip } from '@/components/lists/filter/Chip';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { SuggestedTerm } from '@/services/member/findCareChoices';
import { touchSize } from '@/themes/metrics';
import { getSearchSection, isForTeeth } from './useSuggestions';

/**
 * Common searches, so that members needn't know the name of a specialty. Their space is reserved from the start. They
 * are in one line that scrolls or, in wide windows, in three, because a mouse can't scroll sideways.
 */
export function CommonSearches({ onTerm }: { onTerm: (term: SuggestedTerm) => void }) {
  const texts = useTexts('providerSearch');
  const isWide = useIsWide();
  const language = useLanguage().toUpperCase();
  const type = useSelector(getSearchSection);
  const { state, answer } = useAnswer(
    myCareTeam,
    choiceCalls.getCommonSearchesRequest,
    { language, type },
    { takesHeld: true },
  );
  const hasTeethOnly = useSelector(isDental);
  const named = (answer?.data ?? []).filter(({ term }) => term);
  const terms = named.filter(term => !hasTeethOnly || isForTeeth(term));
  const hasNone = state !== 'loading' && !terms.length;
  return (
    <View style={hasNone && styles.empty} aria-hidden={hasNone}>
      <AppText variant="smallBold">{texts.commonSearches}</AppText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.line, isWide ? styles.threeLines : styles.toTheEdge]}
        contentContainerStyle={[styles.chips, isWide && styles.wrapping]}
      >
        {terms.map(term => (
          <Chip key={`${term.type} ${term.term}`} title={term.term} onPress={() => onTerm(term)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0, minHeight: touchSize },
  /** Keeps its space, because the member may be about to press something below. */
  empty: { opacity: 0 },
  threeLines: { minHeight: 3 * touchSize },
  toTheEdge: { marginRight: -20 },
  chips: { columnGap: 10, paddingRight: 20 },
  wrapping: { flexWrap: 'wrap', width: '100%', paddingRight: 0 },
});
