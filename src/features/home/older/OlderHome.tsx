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

function Premium() {
  const hasPremium = useSelector(concernsPremium);
  const isRenewalOpen = useSelector(getIsRenewalOpen);
  return (
    <RowCard>
      {hasPremium ? <PremiumDue /> : null}
      {isRenewalOpen ? <RenewalRow /> : null}
    </RowCard>
  );
}

const SECTIONS: readonly HomeSection[] = [
  { section: Greeting },
  { section: FirstLinks, shownWhen: hasFirstLinks },
  { section: Premium, shownWhen: root => concernsPremium(root) || getIsRenewalOpen(root) },
  // Their space is reserved.
  { section: () => <CareCards home="older" />, shownWhen: has(getCardsState), isOffer: true },
  { section: CareManagement, shownWhen: showCareManagementDash, half: true, isOffer: true },
  { section: TaxStatement, shownWhen: showTaxStatementsFlag, half: true },
  // May load late.
  { section: NurseCall, shownWhen: hasCallBelow },
];

/** The home for members on the older platform. Its tab bar opens most of what the newer home shows. */
export default function OlderHome() {
  return <HomeScreen sections={SECTIONS} top={<ColorStrip thickness={3} />} />;
}
