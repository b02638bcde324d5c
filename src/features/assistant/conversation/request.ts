import type { UnknownAction } from 'redux';
import { getOrvStatus } from '@/member/plan/contracts';
import type { ChatConversationRequest, ChatSessionRequest } from '@/services/chat/assistant';
import { getRoute } from '@/services/platform';
import { settings } from '@/session/settings';
import { getSegmentDetails } from '../selectors';
import { chatBot } from '../state';
import { deviceOfMessage, deviceOfSession } from './device';
import type { Question } from './messages';

export interface ChatStore {
  dispatch: (action: UnknownAction) => unknown;
  getState: () => object;
}

type Told = Omit<Question, 'transactionId'>;

function introduction(root: object) {
  const { source, segment, subSegment, subSubSegment } = getSegmentDetails(root);
  return {
    tenantId: '01',
    companyCode: '01',
    source,
    segment,
    sub_segment: subSegment,
    sub_sub_segment: subSubSegment,
  };
}

/** The service requires this spelling. */
function olderIntroduction(root: object) {
  const isDigital = getRoute() === 'digital';
  return {
    tenantId: getOrvStatus(root) ? 'NUV' : 'CalveraVaska',
    priorityCode: '',
    keycode: '',
    source: isDigital ? 'NUV' : 'mws',
    segment: isDigital ? 'O65' : 'Commerical',
  };
}

/** The data that is sent to the assistant with each message, and with the templates' own requests. */
export async function chatRequest(
  { getState }: Pick<ChatStore, 'getState'>,
  { message, UiCustomData, guestPayData, apoSetupData }: Told,
): Promise<ChatConversationRequest> {
  const device = await deviceOfMessage();
  const root = getState();
  const { sessionIDValue, isOlder } = chatBot.read(root);
  return {
    ...(isOlder ? olderIntroduction(root) : introduction(root)),
    isOrvStatus: getOrvStatus(root),
    // The service identifies the member by the conversation's id.
    memberId: sessionIDValue,
    sessionId: sessionIDValue,
    sender: '',
    UiCustomData,
    guestPayData,
    apoSetupData,
    message,
    // Left empty, because devices don't know their public address, and the service can see it.
    ip: '',
    device,
    language: settings.read(root).languagePreference || 'EN',
  };
}

export const sessionRequest = async (sessionId: string): Promise<ChatSessionRequest> => ({
  user_type: 'Member',
  user_experience_type: 'Effective',
  plan_type: 'Health',
  sessionId,
  message: 'Calvera Vaska Virtual Assistant',
  device: await deviceOfSession(),
  priorityCode: 'test',
  keycode: 'test',
});
