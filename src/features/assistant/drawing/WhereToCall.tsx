import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { useHasRoom } from '@/components/text/useHasRoom';
import { isOfMember } from '../conversation/messages';
import { chatBot } from '../state';

/**
 * Emergency numbers above the conversation. They shrink once the member has written something or a keyboard is open,
 * because the answers need the space.
 */
export function WhereToCall() {
  const hasBegun = useSelector((root: object) => chatBot.read(root).chatConversation.some(isOfMember));
  const hasRoom = useHasRoom();
  const isLine = hasBegun || !hasRoom;
  return (
    // Content between the header and the scrolling part of a page needs its own padding.
    <View style={{ paddingTop: isLine ? 8 : 15, paddingBottom: isLine ? 8 : 0 }}>
      {isLine ? <EmergencyLine /> : <EmergencyCard />}
    </View>
  );
}
