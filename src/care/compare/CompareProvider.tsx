import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { SSProviderImageCard } from '../provider/SSProviderImageCard';
import { useCompare } from '../provider/useCompare';
import { useReviews } from '../search/useReviews';
import { numberOf } from '../selectors';
import { myCareTeam } from '../state';
import { useFindCareEvent } from '../useFindCareEvent';

interface CompareProviderProps {
  /** Names the search, so that the comparison knows its prices. */
  hash?: string;
  isOutOfState?: boolean;
  /** The list is one of physicians to choose from. */
  isForPcp?: boolean;
}

const FEWEST = 2;

/** Under a list: who is picked for a comparison, and the way there. */
export function CompareProvider({ hash, isOutOfState, isForPcp }: CompareProviderProps) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const { compared, takeOut } = useCompare();
  const reviewOf = useReviews(compared);
  const tell = useFindCareEvent(
    useSelector((root: object) => myCareTeam.read(root).searchedFor?.costTriageValue),
  );
  if (!compared.length) return null;

  const compare = () => {
    tell(isForPcp ? 'PCP_RESULTS' : 'Standard_Results', 'Compare_button');
    navigate('compareProviderDetail', { hash, isOutOfState });
  };
  return (
    <View style={styles.tray}>
      <View style={styles.picked}>
        {compared.map(provider => {
          const { displayName = '', providerKey, providerAddressKey, providerPhotoUrl } = provider;
          const score = numberOf(reviewOf(provider)?.reviewSummaryMetrics?.experienceAverageScore);
          return (
            <View key={`${providerKey} ${providerAddressKey}`} style={styles.provider}>
              <View style={styles.top}>
                <SSProviderImageCard provider={isTablet ? { providerPhotoUrl } : provider} size={32} />
                <IconButton
                  icon={X}
                  size={16}
                  label={`${texts.takeOut}, ${displayName}`}
                  onPress={() => takeOut(provider)}
                  style={styles.close}
                />
              </View>
              <AppText variant="small" numberOfLines={1}>
                {displayName}
              </AppText>
              {/* Tablets show neither initials nor a score here. */}
              <Stars score={(!isTablet && score) || 0} size={12} />
            </View>
          );
        })}
      </View>
      <AppButton
        title={
          compared.length < FEWEST ? texts.compareMore : fill(texts.compareNow, { count: compared.length })
        }
        disabled={compared.length < FEWEST}
        onPress={compare}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tray: { gap: 10, paddingTop: 10, borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  picked: { flexDirection: 'row', gap: 12 },
  provider: { flex: 1, maxWidth: 160, gap: 2 },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  close: { marginVertical: -6 },
});
