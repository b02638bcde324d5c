import type { MainShortcut } from '@/member/links/shortcuts';
import type { Facts } from './facts';
import { openPage } from './keyRules';
import { count, navigate, open, openAddress, type Step } from './steps';

export interface ShortcutPress {
  shortcut: MainShortcut;
  home: 'frog' | 'pellar';
}

/** Shortcuts of the older platform contain names of pages, either in the app or on its website. */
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

/** The destination of a shortcut on the older homes. */
export const followShortcut = (press: ShortcutPress, facts: Facts): Step[] => [
  count('dashboard scenario', { eventAction: 'dashboard', eventLabel: 'open shortcut' }),
  ...follow(press, facts),
];
