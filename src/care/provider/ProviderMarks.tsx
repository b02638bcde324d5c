import Accessibility from 'lucide-react-native/icons/accessibility';
import Anchor from 'lucide-react-native/icons/anchor';
import Award from 'lucide-react-native/icons/award';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Clock from 'lucide-react-native/icons/clock';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Video from 'lucide-react-native/icons/video';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { isTablet } from '@/themes/metrics';
import { getIsPpnEligible, type ProviderFacts } from '../selectors';
import { visitsOf } from './marks';

interface Mark {
  icon: Drawing;
  /** A picture of the plan's own, in place of the icon. */
  logo?: string;
  title: string;
  isShown: boolean | undefined;
  /** What it means, told on a press. */
  meaning?: string;
}

interface ProviderMarksProps {
  provider: ProviderFacts;
  /** Also who is seen in the office only, as everybody else is. */
  tellsVisits?: boolean;
  showsLogos?: boolean;
}

/** What sets a provider apart from others, in a few words each. */
export function ProviderMarks({ provider, tellsVisits = false, showsLogos = false }: ProviderMarksProps) {
  const texts = useTexts('providerSearch');
  const { bhVisitOption3VCO, bhCompareInPersonVirtual, bhCompareInPersonOffice } = useTexts('careTeam');
  const hasPreferred = useSelector(getIsPpnEligible);
  const visits = visitsOf(provider);
  const videoLogo = (showsLogos && !isTablet && provider.virtualCareLogoURL) || undefined;
  const marks: Mark[] = [
    { icon: ThumbsUp, title: texts.preferred, isShown: hasPreferred && provider.isPpnProvider },
    { icon: Award, title: texts.level1, isShown: provider.providerL1Indicator === 'Y' },
    { icon: Building2, title: bhCompareInPersonOffice, isShown: tellsVisits && visits === 'office' },
    {
      icon: Video,
      logo: videoLogo,
      title: visits === 'video' ? bhVisitOption3VCO : bhCompareInPersonVirtual,
      isShown: visits !== 'office' || videoLogo !== undefined,
      meaning: texts.virtualIcon,
    },
    {
      icon: Anchor,
      logo: showsLogos ? provider.anchorLogoURL : undefined,
      title: texts.anchor,
      isShown: Boolean(provider.anchorLogoCode && provider.anchorLogoURL),
      meaning: texts.anchorIcon,
    },
    { icon: CalendarCheck, title: texts.mCC, isShown: provider.MCCIndicator === 'Y' },
    { icon: Stethoscope, title: texts.pCP, isShown: provider.PCPIndicator === 'Y' },
    { icon: Accessibility, title: texts.accessible, isShown: provider.handicappedAccessIn === 'Y' },
    { icon: Clock, title: texts.open24Hours, isShown: provider.open24Hours },
  ];
  const shown = marks.filter(({ isShown }) => isShown);
  if (!shown.length) return null;
  const explain = (message: string) =>
    showAlert({ title: texts.providerSearch, message, dismissable: false });
  return (
    <View style={styles.marks}>
      {shown.map(({ icon, logo, title, meaning }) => (
        <View key={title} style={styles.mark}>
          {logo ? (
            <Image source={{ uri: logo }} resizeMode="contain" style={styles.logo} alt="" />
          ) : (
            <Icon of={icon} size={16} color={colors.core3Standard} />
          )}
          <AppText variant="note" onPress={meaning ? () => explain(meaning) : undefined}>
            {title}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2 },
  logo: { width: 20, height: 20 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
