/*
 * Turns the assistant's `authorizations` data into collapsible cards. `ChatCardList` holds which
 * card is open and passes that to `renderCard` as `panel`, which is spread into
 * `CollapsiblePanel`. The summary has the patient and status, and the panel's content has the
 * reason, dates and services. An empty `provider` falls through to the first service's description
 * as the title, and then to an empty text. `hasNext` isn't read, so newer messages disable nothing
 * here.
 */
import { Card, RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { Facts } from '@/components/text/Facts';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { ChatCardList } from '../claims/ChatCardList';
import { ChatStatus } from '../claims/ChatStatus';
import type { TemplateProps } from '../Template';

/** The member's authorizations. They stay usable after further messages. */
export default function InitializeAuth({ message }: TemplateProps<'authorizations'>) {
  const text = useChatText();
  const language = useLanguage();
  // Fixes the format and the member's language in one place, so both dates are written alike.
  // Either date may be absent, and `undefined` is then left to `formatDate`.
  const inWords = (date?: string) => formatDate(date, 'medium', { language });
  return (
    <ChatCardList
      items={message.metaInfo?.data}
      renderCard={(
        { provider, patient, receivedDate, serviceDate, status, statusReason, services },
        panel,
      ) => (
        <RowCard>
          <CollapsiblePanel
            title={provider || services?.[0]?.desc || ''}
            {...panel}
            summary={
              <>
                <AppText variant="note">{patient}</AppText>
                <ChatStatus status={status} />
              </>
            }
          >
            {statusReason ? <AppText>{statusReason}</AppText> : null}
            <Facts
              facts={[
                [text('label_received'), inWords(receivedDate)],
                [text('label_serviceDate'), inWords(serviceDate)],
              ]}
            />
            {listed(services).map((service, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: services are only identified by their position
              <Card key={position} style={{ gap: 5 }}>
                <AppText>{service.desc}</AppText>
                <ChatStatus status={service.status} />
              </Card>
            ))}
          </CollapsiblePanel>
        </RowCard>
      )}
    />
  );
}
