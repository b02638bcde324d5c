import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { usePanels } from '@/components/cards/usePanels';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { AppText } from '@/components/text/AppText';
import type { DirectReply } from '@/services/chat/reply';
import type { ChatPcpRecord, DirectAnswers } from '@/services/chat/templates';
import { useOutcome } from '@/slices/useOutcome';
import { useChatText } from '../../conversation/chatTexts';
import { chatRequest } from '../../conversation/request';
import { chatBot } from '../../state';
import { About } from './details/About';
import { Locations } from './details/Locations';
import { Reviews } from './details/Reviews';

type Details = DirectAnswers['changePCPMoreDetails'];

/** The doctor's details, or the assistant's words in their place. */
function readDetails(answer: DirectReply | null): Details | string | undefined {
  const [item] = answer?.data ?? [];
  if (item?.type === 'text') return typeof item.val === 'string' ? item.val : item.val?.text;
  const payload = item?.val?.payload;
  return payload?.val === 'changePCPMoreDetails' ? (payload.metaInfo ?? {}) : undefined;
}

const TABS = ['about', 'locations', 'reviews', 'plans'] as const;

/** What else is known of a doctor, one part at a time. The assistant is asked without a word in the conversation. */
export function UpdatePcpDetails({ record }: { record: ChatPcpRecord }) {
  const store = useStore<object>();
  const text = useChatText();
  const panel = usePanels(TABS, { oneAtATime: true });
  const [details, setDetails] = useState<Details | string | 'loading'>('loading');
  const request = useOutcome(chatBot.actions.chatProviderDetailsRequest, {
    succeeded: answer => setDetails(readDetails(answer) ?? text('chatError')),
    failed: () => setDetails(text('chatError')),
  });
  const load = useEffectEvent(async () => {
    const { providerKey, providerAddressKey: addressKey } = record;
    const UiCustomData = { providerKey, addressKey };
    return request(await chatRequest(store, { message: 'moreDetailsProviderSearch', UiCustomData }));
  });
  useEffect(() => void load(), []);

  if (details === 'loading') return <AnimateLoader />;
  if (typeof details === 'string') return <AppText>{details}</AppText>;
  const plans = details.key_plansAccepted?.flatMap(plan => plan?.planName ?? []) ?? [];
  return (
    <>
      <CollapsiblePanel title={text('title_about')} {...panel('about')}>
        <About entries={details.key_about} />
      </CollapsiblePanel>
      <CollapsiblePanel title={text('title_locations')} {...panel('locations')}>
        <Locations offices={details.key_address} />
      </CollapsiblePanel>
      <CollapsiblePanel title={text('title_reviews')} {...panel('reviews')}>
        <Reviews reviews={details.key_reviews} />
      </CollapsiblePanel>
      <CollapsiblePanel title={text('title_plansAccepted')} {...panel('plans')}>
        <AppText>{plans.join('\n') || text('label_notKnown')}</AppText>
      </CollapsiblePanel>
    </>
  );
}
