import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { INBOX } from './conversations';
import { firstScreen } from './firstScreen';
import { layouts } from './screens';
import { messages } from './state';

interface MessageCenterParams extends LinkedLayout {
  /** The topic of a new message. */
  topicKey?: string;
  /** The claim that the message is about. */
  claimNumber?: string;
  /** The first and last name of the person whom it is about. */
  person?: string;
  /** The message asks for a tax form, in the older message centre. */
  taxStatementsScenario?: boolean | string;
  /** The conversation that a notification is about. */
  caseId?: string;
  /** The folder to open first, by its index. */
  folder?: number;
  /** Opens the plan's announcements instead of the folders. */
  showsNews?: boolean;
  /** The page that the older message centre opens next, and its topic. */
  deeplinkPage?: string;
  deepLinkTag?: string;
}

const {
  actionMessagesTabActive,
  actionMessageTopicsRequest,
  actionPlanInfoRequest,
  actionSelectedIndexProp,
} = messages.actions;

function LetterBox({ folder = INBOX, showsNews, ...params }: MessageCenterParams) {
  const dispatch = useDispatch();
  // Must run before the folders load. Unless the link says otherwise, the inbox opens, because members come for new
  // messages.
  useLayoutEffect(() => {
    dispatch(actionSelectedIndexProp(folder));
    dispatch(actionMessagesTabActive(!showsNews));
  }, [dispatch, folder, showsNews]);
  useEffect(() => {
    // The options for new messages.
    dispatch(actionMessageTopicsRequest({}));
    dispatch(actionPlanInfoRequest({}));
  }, [dispatch]);
  const { layout, screen, ...rest } = params;
  return (
    <FeatureHost
      name="Message Center"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'redesign'}
      screen={firstScreen(params)}
      params={rest}
    />
  );
}

function OnlyForMember() {
  const texts = useTexts('messageCenter');
  return (
    <>
      <AppHeader title="messageCenter" />
      <Screen>
        <PageState state="empty" title={texts.onlyMember} message={texts.onlyMemberMessage} />
      </Screen>
    </>
  );
}

/** Messages are only for the member. Caregivers see an explanation instead. */
export default function MessageCenterContainer(params: MessageCenterParams) {
  return useSelector(getCaregiverStatus) ? <OnlyForMember /> : <LetterBox {...params} />;
}
