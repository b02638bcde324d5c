import Download from 'lucide-react-native/icons/download';
import Wallet from 'lucide-react-native/icons/wallet';
import { AppButton } from '@/components/buttons/AppButton';
import { useDownload } from '@/components/files/useDownload';
import { useAddToWallet } from '@/components/outside/wallet/useAddToWallet';
import type { ChatAddress, ChatPcpRecord } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { chatBot } from '../../state';
import type { TemplateProps } from '../Template';
import { Physician } from './Physician';

/** In the format for a wallet pass: on one line, or undefined. */
function addressString({ addressLine1, addressLine2, city, state, zipCode }: ChatAddress = {}) {
  return [addressLine1, addressLine2, city, state, zipCode].filter(Boolean).join(',') || undefined;
}

const passRequest = ({ providerFullName, address, PhoneNo }: ChatPcpRecord) => ({
  fileType: 'base64' as const,
  cardType: 'pcp' as const,
  wcag: { primaryCareProvider: providerFullName, address: addressString(address?.[0]), phone: PhoneNo },
});

/** The member's own doctor, with buttons for calling, directions, the phone's wallet and a document. */
export default function PCPCardHolder({ message }: TemplateProps<'pcpCard'>) {
  const text = useChatText();
  const download = useDownload();
  const record = message.metaInfo;
  const addToWallet = useAddToWallet(chatBot.actions.chatPhysicianPassRequest, {
    title: record?.providerFullName ?? '',
  });
  if (!record) return null;
  const { cardPdf: base64 } = record;
  return (
    <Physician record={record}>
      {addToWallet ? (
        <AppButton
          kind="outlined"
          icon={Wallet}
          title={text('label_wallet')}
          onPress={() => addToWallet(passRequest(record))}
        />
      ) : null}
      {base64 ? (
        <AppButton
          kind="outlined"
          icon={Download}
          title={text('saveIdCard')}
          onPress={() => download({ base64, title: 'pcp', extension: 'pdf' })}
        />
      ) : null}
    </Physician>
  );
}
