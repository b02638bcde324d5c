import type { MainShortcut } from '@/member/links/shortcuts';
import type { Facts } from './facts';
import { openPage } from './keyRules';
import { count, navigate, open, openAddress, type Step } from './steps';

export interface ShortcutPress {
  shortcut: MainShortcut;
  home: 'frog' | 'pellar';
}

/** The older platform's shortcuts name pages of the app or of its website. */
function followOlderShortcut({ key, type, link }: MainShortcut): Step[] {
  if (key && type === 'link') return [open(key, { renewal: key === 'RenewedMyPlan' })];
  if (!link) return [];
  return [key === 'enrollmentChanges' ? navigate('MyEnrollView', { responseURL: link }) : openAddress(link)];
}

function follow({ shortcut, home }: ShortcutPress, facts: Facts): Step[] {
  const { key, type, link } = shortcut;
  if (home === 'frog' && facts.route === 'legacy') return followOlderShortcut(shortcut);
  if (type === 'externalLink') return [{ does: 'askTerms', link }];
  return key ? openPage(key, {}, facts) : [];
}

/** Where a shortcut of the older homes leads. */
export const followShortcut = (press: ShortcutPress, facts: Facts): Step[] => [
  count('dashboard scenario', { eventAction: 'dashboard', eventLabel: 'open shortcut' }),
  ...follow(press, facts),
];
