import { urlConfig } from '@/services/urlConfig';
import type { Facts } from './facts';
import { followKey } from './keyRules';
import { navigate, openAddress, type Step, tellUsage } from './steps';
import type { UsageLabel } from './usageEvent';

/** A quick link, a banner or anything else that names a destination. */
export interface LinkPress {
  /** A key of the member's navigation, or an address. */
  key?: string;
  /** "link" and "linkIn" mean that `key` is a key. For all other types it is an address. */
  type?: string;
  screen?: string;
  params?: object;
  event?: UsageLabel;
}

const FOLLOWS_KEY = ['link', 'linkIn'];

/** Destinations that only depend on the type. */
const openType = (type: string, { isDigitalPlatform, language }: Facts): Step[] => {
  if (type === 'zerozuz') return [{ does: 'openPartnerApp' }];
  if (type !== 'tax') return [];
  return [
    isDigitalPlatform ? navigate('taxStatements') : openAddress(urlConfig.legacyTaxStatement[language]),
  ];
};

export function followLink(press: LinkPress, facts: Facts): Step[] {
  const { key = '', type = 'link', screen, params, event } = press;
  const usage = tellUsage(event);
  if (FOLLOWS_KEY.includes(type))
    return [...usage, ...followKey(key, { ...(screen && { screen }), ...params, originalKey: key }, facts)];
  if (!key) return [...usage, ...openType(type, facts)];
  return [
    ...usage,
    key.includes('eenroll') ? navigate('webViewEnroll', { responseURL: key }) : openAddress(key),
  ];
}
