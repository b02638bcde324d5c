import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');

export interface ContentRequest {
  doctype: string;
  locale?: string;
  contentPath?: string;
  contentType?: string;
}

/** A part of a page: a text, or an element whose class tells its role. */
export interface ContentNode {
  /** The type of element, such as "b", "a" or "li". */
  tag?: string;
  /** A link has an address, or a key of the member's navigation. */
  attr?: { class?: string; href?: string; src?: string };
  child?: ContentNode[];
  text?: string;
}

export interface ContentItem {
  id?: string;
  visible?: boolean;
  name?: string;
  body?: ContentNode;
}

/** Texts and images that the plan's editors choose for each member. */
export const contentOperations = {
  fetchPZNPageContent: get<void, unknown>('/dashboard/pageContents?{tx}', { pageId: 'dashboard' }),
  getClaimsSskyContent: post<ContentRequest, ContentItem[]>('/dashboard/contents?{tx}', 'request'),
  getAgeInContent: post<ContentRequest, Envelope<ContentItem[]>>('/dashboard/contentItems?{tx}', 'request'),
  getSupportAgeInContent: post<ContentRequest, Envelope<ContentItem[]>>(
    '/dashboard/supportContents?{tx}',
    'request',
  ),
  getSupportPznContent: post<ContentRequest, Envelope<ContentItem[]>>(
    '/dashboard/contentFromPZN?{tx}',
    'request',
  ),
  getSupport: get<void, Envelope<Record<string, unknown>>>('/dashboard/support?{tx}'),
} satisfies Record<string, Operation>;
