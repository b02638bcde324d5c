import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { ColorStrip } from '@/components/page/ColorStrip';
import { RenewalRow } from '@/features/prebill/parts';
import { getIsRenewalOpen } from '@/features/prebill/state';
import { showCareManagementDash, showTaxStatementsFlag } from '@/member/links/navigationKeys';
import { HomeScreen, type HomeSection } from '../HomeScreen';
import { getCardsState, has } from '../partContents';
import { concernsPremium, hasCallBelow } from '../premium';
import { CareCards } from '../sections/CareCards';
import { CareManagement } from '../sections/CareManagement';
import { FirstLinks, hasFirstLinks } from '../sections/FirstLinks';
import { Greeting } from '../sections/Greeting';
import { NurseCall } from '../sections/NurseCall';
import { PremiumDue } from '../sections/PremiumDue';
import { TaxStatement } from '../sections/TaxStatement';
import { useStaysShown } from '../useStaysShown';

function Premium() {
  const hasPremium = useStaysShown(useSelector(concernsPremium));
  const isRenewalOpen = useSelector(getIsRenewalOpen);
  if (!hasPremium && !isRenewalOpen) return null;
  return (
    <RowCard>
      {hasPremium ? <PremiumDue /> : null}
      {isRenewalOpen ? <RenewalRow /> : null}
    </RowCard>
  );
}

/** One part, because an empty one would still take up the space between two. */
function LinksAndPremium() {
  const hasLinks = useSelector(hasFirstLinks);
  return (
    <View style={styles.start}>
      {hasLinks ? <FirstLinks /> : null}
      <Premium />
    </View>
  );
}

const SECTIONS: readonly HomeSection[] = [
  { section: Greeting },
  { section: LinksAndPremium },
  { section: CareManagement, shownWhen: showCareManagementDash, half: true, isOffer: true },
  { section: TaxStatement, shownWhen: showTaxStatementsFlag, half: true },
  // May load late.
  { section: () => <CareCards home="older" />, shownWhen: has(getCardsState), isOffer: true },
  { section: NurseCall, shownWhen: hasCallBelow },
];

/** The home for members on the older platform. Its tab bar opens most of what the newer home shows. */
export default function OlderHome() {
  return <HomeScreen sections={SECTIONS} top={<ColorStrip thickness={3} />} />;
}

const styles = StyleSheet.create({ start: { gap: 20 } });
