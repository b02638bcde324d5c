import { useState } from 'react';
import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import type { ChatPcpRecord } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { useChat } from '../../conversation/useChat';
import { useProviderSearch } from '../../conversation/useProviderSearch';
import type { TemplateProps } from '../Template';
import { Physician } from './Physician';
import { UpdatePcpDetails } from './UpdatePcpDetails';

const STEP = 5;

/** Doctors to choose from. After further messages, the list is read-only. */
export default function InitializeChangePcp({ message, hasNext }: TemplateProps<'changePCP'>) {
  const text = useChatText();
  const { postMakeMyPcpSelection } = useChat();
  const openSearch = useProviderSearch();
  const [visible, setVisible] = useState(STEP);
  const [shown, setShown] = useState<ChatPcpRecord>();
  const nameOf = (key: 'label_moreDetails' | 'label_choose_pcp', { providerFullName = '' }: ChatPcpRecord) =>
    `${text(key)}, ${providerFullName}`;
  const records = listed(message.metaInfo?.data);
  return (
    <View>
      {records.slice(0, visible).map((record, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a doctor with two offices may be listed twice
        <Physician key={position} record={record}>
          <AppButton
            kind="link"
            title={text('label_moreDetails')}
            label={nameOf('label_moreDetails', record)}
            disabled={hasNext}
            onPress={() => setShown(record)}
          />
          {record.isCurrentPCP && !record.untill ? null : (
            <AppButton
              kind="outlined"
              title={text('label_choose_pcp')}
              label={nameOf('label_choose_pcp', record)}
              disabled={hasNext}
              onPress={() => postMakeMyPcpSelection(record)}
            />
          )}
        </Physician>
      ))}
      {visible < records.length ? (
        <AppButton
          kind="link"
          title={text('label_pcp_loadMore')}
          disabled={hasNext}
          onPress={() => setVisible(visible + STEP)}
        />
      ) : (
        <AppButton kind="link" title={text('label_full_search')} disabled={hasNext} onPress={openSearch} />
      )}
      <AppModal
        isVisible={shown !== undefined}
        title={shown?.providerFullName}
        closable
        place="bottom"
        onDismiss={() => setShown(undefined)}
      >
        {shown ? <UpdatePcpDetails record={shown} /> : null}
      </AppModal>
    </View>
  );
}
