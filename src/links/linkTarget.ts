import { getNavigationKey } from '@/member/links/navigationKeys';
import type { NavigationKeys } from '@/services/member/configuration';

interface LinkTarget {
  link: string;
  /** A key of the member's navigation, or somebody else's page: as `goToPage` takes it. */
  type: 'link' | 'externalLink';
  /** The partner whose page it is, where the one who linked to it knows. */
  partner?: string;
}

const fieldOf = (record: unknown, name: string): unknown =>
  typeof record === 'object' && record ? Reflect.get(record, name) : undefined;

const textIn = (record: unknown, ...names: string[]) =>
  names
    .map(name => fieldOf(record, name))
    .find((value): value is string => typeof value === 'string' && value !== '');

const isWebPage = (link: string) => /^https?:\/\//i.test(link);

/**
 * Where something leads that was handed over as data. The link stands in the record itself, in its `data`, or in the
 * `data` of a whole task. Only web pages and what the member's plan has open.
 */
export function linkTarget(given: unknown, navigation?: NavigationKeys): LinkTarget | undefined {
  const inner = fieldOf(given, 'data');
  const link = textIn(inner, 'link', 'url') ?? textIn(given, 'link', 'url');
  const partner = textIn(given, 'contentKey') ?? textIn(inner, 'contentKey');
  if (!link) return undefined;
  if (isWebPage(link)) return { link, type: 'externalLink', partner };
  return getNavigationKey(navigation, link) && { link, type: 'link', partner };
}
