import { useState } from 'react';
import { useTexts } from '@/member/texts';
import { HomeScreen, type HomeSection } from '../HomeScreen';
import { getCardsState, getShortcuts, has, hasDoneCards } from '../partContents';
import { CareCards } from '../sections/CareCards';
import { Greeting } from '../sections/Greeting';
import { MoreCards } from '../sections/MoreCards';
import { Avatar } from './Avatar';
import { greetingAt } from './greeting';
import { PlanNews } from './PlanNews';
import { getRewardsToRedeem, RewardsToRedeem } from './RewardsToRedeem';
import { ShortcutTiles } from './ShortcutTiles';

function TimelyGreeting() {
  const texts = useTexts('dashboard');
  const [greeting] = useState(() => greetingAt(new Date().getHours()));
  return <Greeting hello={texts[greeting]} />;
}

const SECTIONS: readonly HomeSection[] = [
  { section: TimelyGreeting },
  { section: () => <ShortcutTiles home="frog" />, shownWhen: has(getShortcuts) },
  { section: () => <CareCards home="frog" />, shownWhen: has(getCardsState), isOffer: true },
  { section: MoreCards, shownWhen: hasDoneCards },
  // Loads late, so it is placed where it doesn't move anything that members press.
  { section: RewardsToRedeem, shownWhen: has(getRewardsToRedeem) },
];

/** The home on which members arrange the shortcuts themselves. */
export default function FrogHome() {
  return <HomeScreen sections={SECTIONS} header={<Avatar />} top={<PlanNews />} />;
}
