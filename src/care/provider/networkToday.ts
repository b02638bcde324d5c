import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getStartToCome, hasPlanEnded } from '@/member/plan/cover';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { getIsPpnEligible, getNetworkCodes, type ProviderFacts } from '../selectors';
import { isOwnDoctor, networkChange } from './marks';

/** Whether the member's plan pays a provider today. All prices, texts and lists about the provider depend on this. */
type NetworkToday =
  | { is: 'preferred' | 'inside' | 'unknown' | 'left' | 'planEnded' | 'notCovered' }
  /** Either the provider joins the network later, or they are in it but the plan hasn't started. */
  | { is: 'joins' | 'starts'; date: string };

interface OwnPlan {
  /** The member's networks, separated by commas. */
  networkList?: string;
  isPpnEligible?: boolean;
  hasEnded?: boolean;
  /** Set if the plan hasn't started yet. */
  startsOn?: string;
}

export function networkToday(provider: ProviderFacts, plan: OwnPlan): NetworkToday {
  const { networkList = '', isPpnEligible, hasEnded, startsOn } = plan;
  if (hasEnded) return { is: 'planEnded' };
  if (provider.notCovered) return { is: 'notCovered' };
  // For the member's own doctors, the dates say since when they have been that, not when they joined the network.
  const change = isOwnDoctor(provider) ? undefined : networkChange(provider);
  if (change?.kind === 'joins') return { is: 'joins', date: change.date };
  if (change?.kind === 'left') return { is: 'left' };
  const own = networkList.split(',');
  const isPreferred = isPpnEligible && provider.isPpnProvider;
  const isInside = provider.networkList?.some(({ networkCode = '' }) => own.includes(networkCode));
  if (!isPreferred && !isInside) return { is: 'unknown' };
  if (startsOn) return { is: 'starts', date: startsOn };
  return { is: isPreferred ? 'preferred' : 'inside' };
}

export function useNetworkToday(provider: ProviderFacts): NetworkToday {
  const networkList = useSelector(getNetworkCodes);
  const isPpnEligible = useSelector(getIsPpnEligible);
  const hasEnded = useSelector(hasPlanEnded);
  const startsOn = useSelector(getStartToCome);
  return networkToday(provider, { networkList, isPpnEligible, hasEnded, startsOn });
}

/** The same in words, for the top of a provider's page. */
export function useNetworkWords(provider: ProviderFacts): { text: string; isGood: boolean } {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const today = useNetworkToday(provider);
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  const date = 'date' in today ? (formatDate(today.date, 'medium', { language }) ?? today.date) : '';
  const text = {
    planEnded: texts.planOver,
    notCovered: texts.costNotCovered,
    joins: fill(texts.notYetInNetwork, { date }),
    starts: fill(texts.inNetworkFrom, { date }),
    left: texts.notInNetwork,
    preferred: texts.preferred,
    inside: hasNetwork ? texts.inNetwork : texts.takesMedicare,
    unknown: texts.askNetwork,
  }[today.is];
  return { text, isGood: today.is === 'preferred' || today.is === 'inside' };
}
