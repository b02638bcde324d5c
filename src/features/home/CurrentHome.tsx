import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getGuardianStatus } from '@/member/plan/memberFlags';
import { HomeScreen, type HomeSection } from './HomeScreen';
import { Onboarding } from './onboarding/Onboarding';
import {
  getAlerts,
  getBehavioralHealth,
  getCardsState,
  getFilms,
  getNotice,
  getOtcCards,
  getPlanningCenter,
  getQuickLinks,
  getRenewal,
  getShortcuts,
  has,
  isNewMember,
} from './partContents';
import { hasCallBelow, mayPayForMember } from './premium';
import { Alerts } from './sections/Alerts';
import { BehavioralHealth } from './sections/BehavioralHealth';
import { CareCards } from './sections/CareCards';
import { Films } from './sections/Films';
import { Greeting } from './sections/Greeting';
import { LinksAndDoctor } from './sections/LinksAndDoctor';
import { NurseCall } from './sections/NurseCall';
import { OtcBenefit } from './sections/OtcBenefit';
import { PaymentPrompt } from './sections/PaymentPrompt';
import { PlanNotice } from './sections/PlanNotice';
import { PlanningCenter } from './sections/PlanningCenter';
import { QuickLinks } from './sections/QuickLinks';
import { Renewal } from './sections/Renewal';
import { Shortcuts } from './sections/Shortcuts';
import { Waiting } from './sections/Waiting';

/** One part, because an empty one below the greeting would still take up the space between two. */
const GreetingAndNews = () => (
  <View style={styles.start}>
    <Greeting />
    <Waiting />
  </View>
);

const OWN_HOME: readonly HomeSection[] = [
  // What needs the member's attention today
  { section: GreetingAndNews },
  // Links to other pages
  { section: Shortcuts, shownWhen: has(getShortcuts) },
  { section: LinksAndDoctor, shownWhen: has(getQuickLinks) },
  // Useful information. It may load late, so it is below the links that members press first. The cards come before the
  // rest, because their space is reserved.
  { section: CareCards, shownWhen: has(getCardsState), isOffer: true },
  { section: PaymentPrompt, shownWhen: mayPayForMember },
  { section: NurseCall, shownWhen: hasCallBelow },
  { section: Alerts, shownWhen: has(getAlerts) },
  { section: Onboarding, shownWhen: isNewMember, isOffer: true },
  { section: Renewal, shownWhen: has(getRenewal), half: true, isOffer: true },
  { section: PlanningCenter, shownWhen: has(getPlanningCenter), half: true },
  { section: BehavioralHealth, shownWhen: has(getBehavioralHealth), half: true, isOffer: true },
  { section: OtcBenefit, shownWhen: has(getOtcCards), half: true, isOffer: true },
  { section: Films, shownWhen: has(getFilms), half: true, isOffer: true },
  { section: PlanNotice, shownWhen: has(getNotice), half: true, isOffer: true },
];

/** Legal representatives see the member's plan, and decide who receives their data. */
const REPRESENTATIVE_HOME: readonly HomeSection[] = [
  { section: Greeting },
  { section: Shortcuts, shownWhen: has(getShortcuts) },
  { section: QuickLinks, shownWhen: has(getQuickLinks) },
];

export default function CurrentHome() {
  return <HomeScreen sections={useSelector(getGuardianStatus) ? REPRESENTATIVE_HOME : OWN_HOME} />;
}

const styles = StyleSheet.create({ start: { gap: 20 } });
