import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { usePanels } from '@/components/cards/usePanels';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import type { DirectReply } from '@/services/chat/reply';
import type { ChatPcpRecord, DirectAnswers } from '@/services/chat/templates';
import { useOutcome } from '@/slices/useOutcome';
import { colors } from '@/themes/colors';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { chatRequest } from '../../conversation/request';
import { chatBot } from '../../state';
import { About } from './details/About';
import { Locations } from './details/Locations';
import { Reviews } from './details/Reviews';

type Details = DirectAnswers['changePCPMoreDetails'];

/** The doctor's details, or the assistant's text if there are none. */
function readDetails(answer: DirectReply | null): Details | string | undefined {
  const [item] = listed(answer?.data);
  if (item?.type === 'text') return typeof item.val === 'string' ? item.val : item.val?.text;
  const payload = item?.val?.payload;
  return payload?.val === 'changePCPMoreDetails' ? (payload.metaInfo ?? {}) : undefined;
}

const Tab = (panel: ComponentProps<typeof CollapsiblePanel>) => (
  <CollapsiblePanel {...panel} style={[styles.tab, panel.isOpen && styles.open]} />
);

const TABS = ['about', 'locations', 'reviews', 'plans'] as const;

/** Further details of a doctor, one part at a time. They are requested without adding messages to the conversation. */
export function UpdatePcpDetails({ record }: { record: ChatPcpRecord }) {
  const store = useStore<object>();
  const text = useChatText();
  const panel = usePanels(TABS, { oneAtATime: true });
  const [state, setState] = useState<'loading' | 'failed' | 'shown'>('loading');
  const [details, setDetails] = useState<Details | string>({});
  const request = useOutcome(chatBot.actions.chatProviderDetailsRequest, {
    succeeded: answer => {
      const found = readDetails(answer);
      setDetails(found ?? {});
      setState(found ? 'shown' : 'failed');
    },
    failed: () => setState('failed'),
  });
  const load = async () => {
    setState('loading');
    const { providerKey, providerAddressKey: addressKey } = record;
    const UiCustomData = { providerKey, addressKey };
    return request(await chatRequest(store, { message: 'moreDetailsProviderSearch', UiCustomData }));
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  if (state !== 'shown') return <PageState state={state} shape={<AnimateLoader />} onRetry={load} />;
  if (typeof details === 'string') return <AppText>{details}</AppText>;
  const plans = listed(details.key_plansAccepted).flatMap(({ planName }) => planName ?? []);
  return (
    <>
      <Tab title={text('title_about')} {...panel('about')}>
        <About entries={details.key_about} />
      </Tab>
      <Tab title={text('title_locations')} {...panel('locations')}>
        <Locations offices={details.key_address} />
      </Tab>
      <Tab title={text('title_reviews')} {...panel('reviews')}>
        <Reviews reviews={details.key_reviews} />
      </Tab>
      <Tab title={text('title_plansAccepted')} {...panel('plans')}>
        <AppText>{plans.join('\n') || text('label_notKnown')}</AppText>
      </Tab>
    </>
  );
}

const styles = StyleSheet.create({
  tab: { marginBottom: 5, paddingHorizontal: 12, backgroundColor: colors.backgroundFourth },
  open: { backgroundColor: colors.tabBarBackgroundColorPrimary },
});
