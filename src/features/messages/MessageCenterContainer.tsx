import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getCaregiverStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';
import { messages } from './state';

export interface MessageCenterParams {
  /** "composeMail" begins a new message. */
  screen?: string;
  /** What that is about. */
  topicKey?: string;
  /** The conversation that a notification tells of. */
  caseId?: string;
}

/** What the route opens instead of the folders. */
export const firstScreen = ({ screen, caseId }: MessageCenterParams) =>
  caseId ? 'messageDetails' : screen === 'composeMail' ? 'composeFlow' : undefined;

const { actionMessageTopicsRequest, actionPlanInfoRequest } = messages.actions;

function LetterBox(params: MessageCenterParams) {
  const dispatch = useDispatch();
  useEffect(() => {
    // Whoever writes chooses from these.
    dispatch(actionMessageTopicsRequest());
    dispatch(actionPlanInfoRequest({}));
  }, [dispatch]);
  const { caseId, topicKey } = params;
  return (
    <FeatureHost
      name="Message Center"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'redesign'}
      screen={firstScreen(params)}
      params={{ caseId, topicKey }}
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

/** Messages are between the plan and its member: who helps them reads why there are none here. */
export default function MessageCenterContainer(params: MessageCenterParams) {
  return useSelector(getCaregiverStatus) ? <OnlyForMember /> : <LetterBox {...params} />;
}
