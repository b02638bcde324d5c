import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppModal } from '@/components/feedback/AppModal';
import { AppText } from '@/components/text/AppText';
import { Facts, StatusMark } from '@/features/claims/parts';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { ChatAmount, ChatClaim, ChatServiceLine } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { findKeyValue } from './amountText';

interface ChatClaimCardProps {
  claim: ChatClaim;
  isOpen: boolean;
  onToggle: () => void;
}

function Amounts({ amounts }: { amounts?: ChatAmount[] }) {
  const text = useChatText();
  return (
    <Facts
      facts={[
        [text('label_billed'), findKeyValue(amounts, 'providerBilled')],
        [text('label_planPaid'), findKeyValue(amounts, 'calveraVaskaPaid')],
        [text('label_youMayOwe'), findKeyValue(amounts, 'memberResponsibility')],
      ]}
    />
  );
}

/** A claim: who, when and how it ended; opened, what it cost and what was done. */
export function ChatClaimCard({ claim, isOpen, onToggle }: ChatClaimCardProps) {
  const text = useChatText();
  const language = useLanguage();
  const [line, setLine] = useState<ChatServiceLine>();
  const { claimId, provider, patient, serviceDate, status, amounts, services } = claim;
  const whose = [formatDate(serviceDate, 'medium', { language }), patient].filter(Boolean).join(' · ');
  return (
    <Card>
      <CollapsiblePanel
        title={provider || services?.[0]?.desc || ''}
        isOpen={isOpen}
        onToggle={onToggle}
        summary={
          <>
            <AppText variant="note">{whose}</AppText>
            {status ? <StatusMark status={status} /> : null}
          </>
        }
      >
        <Amounts amounts={amounts} />
        {services?.length ? <AppText variant="bodyBold">{text('label_claimServices')}</AppText> : null}
        {services?.map((service, position) => (
          <LinkRow
            // biome-ignore lint/suspicious/noArrayIndexKey: services have no other name than their place
            key={position}
            title={service.desc}
            note={service.status}
            onPress={() => setLine(service)}
          />
        ))}
        {claimId ? (
          <AppButton
            kind="outlined"
            title={text('label_wholeClaim')}
            onPress={() => NavigationService.open('claims', { screen: 'claimsDetail', claimId })}
          />
        ) : null}
      </CollapsiblePanel>
      <AppModal
        isVisible={line !== undefined}
        title={line?.desc}
        place="bottom"
        closable
        onDismiss={() => setLine(undefined)}
      >
        {line?.status ? <StatusMark status={line.status} /> : null}
        <Amounts amounts={line?.amounts} />
      </AppModal>
    </Card>
  );
}
