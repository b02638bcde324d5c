import type { SummaryItem } from '@/services/member/onboarding';

export interface Video {
  id: string;
  ordinal?: number;
  visible?: boolean;
  content?: string;
}

/** Reads the videos from the editors' content for the end of a task, with the heading above them. */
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
  /** The names in the back end's log and in events. */
  event: string;
  name: string;
  /** The name by which the video's page identifies it. */
  screen: string;
  /** The name of its picture in `Images`. */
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
