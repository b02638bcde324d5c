import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ProviderFacts } from '../selectors';
import { isOwnDoctor, networkChange } from './marks';

interface NetworkChangeProps {
  provider: ProviderFacts;
  /** The provider's name, if the page around the notice doesn't show it. */
  title?: string;
  /** Opens the choice of another doctor, for when the member's own leaves the network. */
  onReplace?: () => void;
}

/** Says when a provider joins or leaves the member's network. Nothing if no change is known. */
export function NetworkChange({ provider, title, onReplace }: NetworkChangeProps) {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const change = networkChange(provider);
  if (!change) return null;
  const isOwn = isOwnDoctor(provider);
  const words = {
    joins: isOwn ? texts.effectiveFrom : texts.joiningNetwork,
    leaves: texts.leavingNetwork,
    left: texts.leftNetwork,
  };
  const isEnd = change.kind !== 'joins';
  return (
    <MessageBanner
      isQuiet
      level={isEnd ? 'error' : 'info'}
      title={title}
      link={isEnd && isOwn && onReplace ? { title: texts.newDoctor, onPress: onReplace } : undefined}
    >
      <AppText variant="small">
        {`${words[change.kind]} `}
        <AppText variant="smallBold">{formatDate(change.date, 'medium', { language })}</AppText>.
      </AppText>
    </MessageBanner>
  );
}
