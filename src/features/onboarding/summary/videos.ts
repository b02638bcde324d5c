import type { SummaryItem } from '@/services/member/onboarding';

export interface Video {
  id: string;
  ordinal?: number;
  visible?: boolean;
  content?: string;
}

/** The films among what the editors have written for the end of a task, with the words over them. */
export function mapSSKYData(items: readonly SummaryItem[]) {
  const isHeading = ({ id = '' }: SummaryItem) => id.includes('header');
  const { header = '', content1: subHeader = '' } = items.findLast(isHeading)?.body ?? {};
  const videos = items
    .filter(item => !isHeading(item) && item.id?.includes('all_set_ssky'))
    .map(({ id = '', ordinal, visible, body }): Video => ({ id, ordinal, visible, content: body?.header }))
    .sort((one, other) => (one.ordinal ?? 0) - (other.ordinal ?? 0));
  return { header, subHeader, videos };
}

interface VideoKind {
  /** In the back end's log, and in the statistics. */
  event: string;
  name: string;
  /** The film, as its page knows it. */
  screen: string;
  /** Its picture in `Images`. */
  thumbnail: string;
}

const KINDS: readonly (VideoKind & { word: string })[] = [
  {
    word: 'cost_savings',
    event: 'VIDEO_2A_THUMBNAIL_CLICK',
    name: 'VIDEO2ACOSTSAVINGS',
    screen: 'coverage1',
    thumbnail: 'planBenefitsThumbnail',
  },
  {
    word: 'benefits_costs',
    event: 'VIDEO_2B_THUMBNAIL_CLICK',
    name: 'VIDEO2BBENEFITS',
    screen: 'coverage2',
    thumbnail: 'planCostsThumbnail',
  },
  {
    word: 'onboarding',
    event: 'ONBOARDING_THUMBNAIL_CLICK',
    name: 'ONBOARDING',
    screen: 'onboardingVideo',
    thumbnail: 'onBoardingThumbnail',
  },
];
const UNKNOWN: VideoKind = { event: '', name: '', screen: '', thumbnail: '' };

export const videoKindOf = (id: string): VideoKind => KINDS.find(({ word }) => id.includes(word)) ?? UNKNOWN;
