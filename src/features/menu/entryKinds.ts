import type { SettingsPage } from '@/native/device/deviceSettings';
import type { Language } from '@/services/member/session';
import type { SideMenuEntry } from '@/services/member/sideMenu';

/** Parts of ids, because the back end has several names for each. */
const SETTINGS_PAGES: readonly [part: string, page: SettingsPage][] = [
  ['pushNotification', 'notifications'],
  ['geoLocation', 'location'],
  ['camera', 'app'],
];

const LANGUAGES = new Map<string, Language>([
  ['english', 'en'],
  ['spanish', 'es'],
]);

type EntryKind =
  | { kind: 'deviceSettings'; page: SettingsPage }
  | { kind: 'language'; language: Language }
  | { kind: 'list'; entries: readonly SideMenuEntry[] }
  | { kind: 'site'; address: string; needsTerms: boolean }
  | { kind: 'page'; key: string }
  /** Leads nowhere, so it is hidden. */
  | { kind: 'none' };

/** The kind of a menu entry, according to the first field that is set. */
export function kindOf({ id, type, screen, disclaimer, subMenus }: SideMenuEntry): EntryKind {
  const settingsPage = SETTINGS_PAGES.find(([part]) => id.includes(part));
  if (settingsPage) return { kind: 'deviceSettings', page: settingsPage[1] };
  const language = LANGUAGES.get(id);
  if (language) return { kind: 'language', language };
  if (subMenus?.length) return { kind: 'list', entries: subMenus };
  if (!screen) return { kind: 'none' };
  if (type === 'externalLink') return { kind: 'site', address: screen, needsTerms: Boolean(disclaimer) };
  return { kind: 'page', key: screen };
}
