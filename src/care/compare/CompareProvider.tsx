import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { useHasShortLines } from '@/components/text/useHasShortLines';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { COMPARE_BAR, useCompare } from '../provider/useCompare';
import { getSearchedRelative } from '../selectors';
import { myCareTeam } from '../state';
import { useWantedEvent } from '../useFindCareEvent';

interface CompareProviderProps {
  /** Identifies the search, so that the comparison can find its prices. */
  hash?: string;
  isOutOfState?: boolean;
  /** The list is for choosing a primary care physician. */
  isForPcp?: boolean;
  /** The list shows doctors who suit the member, without prices. */
  isMatch?: boolean;
  /** Nothing is between this bar and the list. */
  isAlone: boolean;
}

/**
 * A one-line bar below a list with the providers picked for comparison, and a button to compare them. With large text
 * on a small phone, the names are left out, because the list shows them.
 */
export function CompareProvider({ hash, isOutOfState, isForPcp, isMatch, isAlone }: CompareProviderProps) {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const { cancel } = useTexts('general');
  const { navigate } = useModule<CareScreens>();
  const { compared, isEnough } = useCompare();
  const relative = useSelector(getSearchedRelative);
  const hasShortLines = useHasShortLines();
  const room = useRoomFor(90);
  const tell = useWantedEvent(
    useSelector((root: object) => myCareTeam.read(root).searchedFor?.costTriageValue),
  );
  const now = fill(texts.compareNow, { count: compared.length });
  useAnnouncement(compared.length ? (isEnough ? now : texts.compareMore) : null);
  if (!compared.length) return null;

  const compare = () => {
    if (isMatch) tell('PDM_RESULTS', 'COMPARE');
    else tell(isForPcp ? 'PCP_RESULTS' : 'Standard_Results', 'Compare_button');
    navigate('compareProviderDetail', {
      hash,
      isOutOfState,
      isMatch,
      personNum: relative?.personNo,
      enableAddPCP: isForPcp,
    });
  };
  return (
    <View id={COMPARE_BAR} style={[styles.tray, isAlone && styles.alone]}>
      {isEnough && hasShortLines ? null : (
        <View style={room}>
          {hasShortLines ? null : (
            <AppText variant="smallBold" numberOfLines={isEnough ? 2 : 1}>
              {compared.map(({ displayName = '' }) => displayName).join(', ')}
            </AppText>
          )}
          {isEnough ? null : <AppText variant="small">{texts.compareMore}</AppText>}
        </View>
      )}
      {isEnough ? <AppButton title={now} onPress={compare} /> : null}
      <AppButton
        kind="smallLink"
        title={cancel}
        label={`${cancel}, ${texts.compareProvider}`}
        onPress={() => dispatch(myCareTeam.actions.deleteAllCompareProvider())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Extends to both edges of the page's fixed footer. */
  tray: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 60,
    marginHorizontal: -20,
    marginBottom: -15,
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: colors.core3Dark,
    backgroundColor: colors.core1Light,
  },
  alone: { marginTop: -15 },
});
