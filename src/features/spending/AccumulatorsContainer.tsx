/*
 * Opens the spending screens through FeatureHost, with a layout picked from both the route and the
 * link. A link whose screen isn't in SCREENS passes undefined, so no particular screen is
 * requested.
 */
import { FeatureHost } from '@/module/FeatureHost';
import { getRoute } from '@/services/platform';
import { type SpendingLink, spendingLayout } from './layoutRules';
import { layouts } from './screens';

/** Links use the website's names for screens. */
const SCREENS: Readonly<Record<string, string>> = { '/planBreakdown': 'planBreakdown' };

export default function AccumulatorsContainer(link: SpendingLink) {
  return (
    <FeatureHost
      name="Accumulators"
      layouts={layouts}
      link={link}
      layoutOf={() => spendingLayout(getRoute(), link)}
      screen={SCREENS[link.screen ?? '']}
    />
  );
}
