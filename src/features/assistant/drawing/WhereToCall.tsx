import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { useHasRoom } from '@/components/text/useHasRoom';
import { isOfMember } from '../conversation/messages';
import { chatBot } from '../state';

/** Above the conversation. Once the member has said something, and beside a keyboard, the answers need the room. */
export function WhereToCall() {
  const hasBegun = useSelector((root: object) => chatBot.read(root).chatConversation.some(isOfMember));
  const hasRoom = useHasRoom();
  const isLine = hasBegun || !hasRoom;
  return (
    // Between the header and what scrolls below, a page that doesn't scroll has no room of its own.
    <View style={{ paddingTop: isLine ? 8 : 15, paddingBottom: isLine ? 8 : 0 }}>
      {isLine ? <EmergencyLine /> : <EmergencyCard />}
    </View>
  );
}
