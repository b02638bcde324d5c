import { HomeScreen, type HomeSection } from '../HomeScreen';
import { getCardsState, getShortcuts, has, hasDoneCards } from '../partContents';
import { CareCards } from '../sections/CareCards';
import { Greeting } from '../sections/Greeting';
import { MoreCards } from '../sections/MoreCards';
import { HealthNotice } from './HealthNotice';
import { HelpBubble } from './HelpBubble';
import { ShortcutTiles } from './ShortcutTiles';

const SECTIONS: readonly HomeSection[] = [
  { section: Greeting },
  { section: HealthNotice },
  { section: () => <ShortcutTiles home="pellar" />, shownWhen: has(getShortcuts) },
  { section: () => <CareCards home="pellar" />, shownWhen: has(getCardsState), isOffer: true },
  { section: MoreCards, shownWhen: hasDoneCards },
];

/** The second brand's home, with all shortcuts and a help button. */
export default function PellarDashboard() {
  return <HomeScreen sections={SECTIONS} floating={<HelpBubble />} />;
}
