/*
 * Shows one claim as a card whose open state belongs to the list around it. The title is the
 * provider, or else the first service's description. The content goes from the costs to the
 * services, each of which opens its own details, and ends with a button to the claim's own screen.
 * That button needs `claimId`, so it is left out without one.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatClaim } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { Amounts } from './Amounts';
import { ChatStatus } from './ChatStatus';
import { ServiceLine } from './ServiceLine';

/**
 * `isOpen` and `onToggle` are the list's `panel`, spread into the props. Keeping them out of this
 * card lets opening one claim close another.
 */
interface ChatClaimCardProps {
  claim: ChatClaim;
  isOpen: boolean;
  onToggle: () => void;
}

/** A claim with the patient, date and status. When open, it also shows the costs and services. */
export function ChatClaimCard({ claim, isOpen, onToggle }: ChatClaimCardProps) {
  const text = useChatText();
  const language = useLanguage();
  const { claimId, provider, patient, serviceDate, status, amounts } = claim;
  // Read through `listed` once, because the code below indexes, counts and maps the services,
  // which an absent list wouldn't allow.
  const services = listed(claim.services);
  // Empty parts are dropped before joining, so a claim with only a patient shows the name without
  // a stray dot.
  const whose = [formatDate(serviceDate, 'medium', { language }), patient].filter(Boolean).join(' · ');
  return (
    <RowCard>
      <CollapsiblePanel
        title={provider || services[0]?.desc || ''}
        isOpen={isOpen}
        onToggle={onToggle}
        summary={
          <>
            <AppText variant="note">{whose}</AppText>
            <ChatStatus status={status} />
          </>
        }
      >
        <Amounts amounts={amounts} />
        {services.length ? <AppText variant="bodyBold">{text('label_claimServices')}</AppText> : null}
        {services.map((service, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: services are only identified by their position
          <ServiceLine key={position} service={service} />
        ))}
        {claimId ? (
          <AppButton
            kind="outlined"
            title={text('label_wholeClaim')}
            onPress={() => NavigationService.navigate('claims', { screen: 'claimsDetail', claimId })}
          />
        ) : null}
      </CollapsiblePanel>
    </RowCard>
  );
}
