import { useState } from 'react';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

interface PharmacyLinksProps {
  title: string;
  text: string;
  page: string;
  links: readonly { title: string; event: string; address: string }[];
  note?: string;
}

/** Pharmacies that send medicines home. Their pages are run by others: the member is told so first. */
export function PharmacyLinks({ title, text, page, links, note }: PharmacyLinksProps) {
  const tell = useFindCareEvent();
  const [leavingTo, setLeavingTo] = useState<string>();
  const open = ({ title: link_text, event, address }: (typeof links)[number]) => {
    tell(page, event);
    sendEvent('link_click', {
      medc_feature: 'FIND_CARE',
      medc_page: page,
      medc_name: event,
      link_type: 'medc button',
      link_text,
    });
    setLeavingTo(address);
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <AppText variant="title">{title}</AppText>
        <AppText>{text}</AppText>
        <RowCard>
          {links
            .filter(({ address }) => address)
            .map(link => (
              <LinkRow key={link.event} title={link.title} onPress={() => open(link)} />
            ))}
        </RowCard>
        {note ? <AppText variant="note">{note}</AppText> : null}
        {leavingTo ? (
          <LinkOutTerms
            onAccept={() => NavigationService.open('webView', { responseURL: leavingTo })}
            onClose={() => setLeavingTo(undefined)}
          />
        ) : null}
      </Screen>
    </>
  );
}
