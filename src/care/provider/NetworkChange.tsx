import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import type { ProviderFacts } from '../selectors';
import { networkChange } from './marks';

/** From when a provider belongs to the member's network, or until when. Nothing for who simply belongs to it. */
export function NetworkChange({ provider }: { provider: ProviderFacts }) {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const change = networkChange(provider);
  if (!change) return null;
  const isOwnDoctor = provider.isCurrentPCP || provider.isUpcomingPCP;
  const words = {
    joins: isOwnDoctor ? texts.effectiveFrom : texts.joiningNetwork,
    leaves: texts.leavingNetwork,
    left: texts.leftNetwork,
  };
  return (
    <AppText variant="small" color={change.kind === 'joins' ? undefined : colors.cautionText}>
      {`${words[change.kind]} `}
      <AppText variant="smallBold">{formatDate(change.date, 'medium', { language })}</AppText>.
    </AppText>
  );
}
