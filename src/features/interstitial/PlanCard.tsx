import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ExternalLink from 'lucide-react-native/icons/external-link';
import History from 'lucide-react-native/icons/history';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnimateLoader } from '@/components/AnimateLoader';
import { AppText } from '@/components/AppText';
import { Icon } from '@/components/Icon';
import type { Contract } from '@/services/member/session';
import { phaseOf } from '@/session/planRules';
import { settings } from '@/session/settings';
import { useTexts } from '@/session/texts';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { kindOf, periodOf } from './planTexts';

interface PlanCardProps {
  plan: Partial<Contract>;
  /** Whose plan it is. */
  holder?: string;
  /** The plan belongs to somebody else, whose name matters most. */
  isOthers?: boolean;
  /** What has to happen before the plan can open. */
  notice?: string;
  opensOnWeb?: boolean;
  isOpening: boolean;
  onPress: () => void;
}

const marks = {
  running: undefined,
  coming: { icon: CalendarClock, color: colors.cautionText },
  ended: { icon: History, color: colors.labelSecondary },
};

/** One plan to open: whose, which, what kind and since when. */
export function PlanCard(props: PlanCardProps) {
  const { plan, holder = '', isOthers, notice, opensOnWeb, isOpening, onPress } = props;
  const texts = useTexts('interstitial');
  const language = useSelector((root: object) => settings.read(root).languagePreference);
  const mark = marks[phaseOf(plan)];
  const kind = kindOf(plan, texts);
  const title = isOthers ? holder : plan.planName;
  const lines = [
    isOthers ? plan.planName : holder,
    plan.hccId && texts.memberId.replace('[id]', plan.hccId),
    opensOnWeb ? texts.opensOnWeb : '',
  ].filter(Boolean);
  return (
    <Pressable
      role="button"
      aria-busy={isOpening}
      onPress={onPress}
      style={({ pressed }) => [styles.card, isOpening && styles.chosen, pressed && styles.pressed]}
    >
      <Icon of={kind.picture} size={isTablet ? 100 : 65} color={colors.iconPrimary} />
      <View style={styles.texts}>
        <AppText variant="note">{kind.name}</AppText>
        {title ? <AppText variant="heading">{title}</AppText> : null}
        {isOpening ? (
          <AnimateLoader showLabel label={texts.opening} style={styles.loader} />
        ) : (
          <>
            {lines.map(line => (
              <AppText key={line} variant="small">
                {line}
              </AppText>
            ))}
            <View style={styles.period}>
              {mark ? <Icon of={mark.icon} size={16} color={mark.color} /> : null}
              <AppText variant={mark ? 'smallBold' : 'small'} color={mark?.color}>
                {notice ?? periodOf(plan, texts, language)}
              </AppText>
            </View>
          </>
        )}
      </View>
      <Icon of={opensOnWeb ? ExternalLink : ChevronRight} size={18} color={colors.iconSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  chosen: { borderColor: colors.hyperlinkPrimary },
  pressed: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  period: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  loader: { flexDirection: 'row', justifyContent: 'flex-start', padding: 0, paddingVertical: 5 },
});
