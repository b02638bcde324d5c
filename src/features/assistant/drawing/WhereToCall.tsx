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
  return hasBegun || !hasRoom ? <EmergencyLine /> : <EmergencyCard />;
}
