import { useSelector } from 'react-redux';
import { networkChange } from '@/care/provider/marks';
import { getIsPpnEligible, type ProviderFacts } from '@/care/selectors';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';

/** Whether the plan pays this provider today, in words. `networkList` holds the member's networks between commas. */
export function useNetworkLine(provider: ProviderFacts, networkList = ''): { text: string; isGood: boolean } {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const isPpnEligible = useSelector(getIsPpnEligible);
  const own = networkList.split(',');
  const change = networkChange(provider);
  // Of the member's own doctors the dates tell since when they are that.
  const isOwnDoctor = provider.isCurrentPCP || provider.isUpcomingPCP;
  if (change?.kind === 'joins' && !isOwnDoctor) {
    const date = formatDate(change.date, 'medium', { language }) ?? change.date;
    return { text: fill(texts.notYetInNetwork, { date }), isGood: false };
  }
  if (change?.kind === 'left' && !isOwnDoctor) return { text: texts.notInNetwork, isGood: false };
  if (isPpnEligible && provider.isPpnProvider) return { text: texts.preferred, isGood: true };
  return provider.networkList?.some(({ networkCode = '' }) => own.includes(networkCode))
    ? { text: texts.inNetwork, isGood: true }
    : { text: texts.askNetwork, isGood: false };
}
