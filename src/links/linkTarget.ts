import { getNavigationKey } from '@/member/links/navigationKeys';
import type { NavigationKeys } from '@/services/member/configuration';

interface LinkTarget {
  link: string;
  /** Either a key of the member's navigation or another company's page, as `goToPage` expects it. */
  type: 'link' | 'externalLink';
  /** The partner whose page it is, if that is known. */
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
 * The destination in a record from a back end. The link may be in the record itself, in its `data`, or in the
 * `data` of a whole task. Only web pages and pages of the member's plan are accepted.
 */
export function linkTarget(given: unknown, navigation?: NavigationKeys): LinkTarget | undefined {
  const inner = fieldOf(given, 'data');
  const link = textIn(inner, 'link', 'url') ?? textIn(given, 'link', 'url');
  const partner = textIn(given, 'contentKey') ?? textIn(inner, 'contentKey');
  if (!link) return undefined;
  if (isWebPage(link)) return { link, type: 'externalLink', partner };
  return getNavigationKey(navigation, link) && { link, type: 'link', partner };
}
