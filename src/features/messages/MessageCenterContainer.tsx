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
  /** What a new message is about. */
  topicKey?: string;
  /** Its claim. */
  claimNumber?: string;
  /** Whom it is about, by first and last name. */
  person?: string;
  /** The message asks for a tax form, in the older message centre. */
  taxStatementsScenario?: boolean | string;
  /** The conversation that a notification tells of. */
  caseId?: string;
  /** The folder to begin with, by its index. */
  folder?: number;
  /** Where the older message centre leads on to, and with which topic. */
  deeplinkPage?: string;
  deepLinkTag?: string;
}

const { actionMessageTopicsRequest, actionPlanInfoRequest, actionSelectedIndexProp } = messages.actions;

function LetterBox({ folder = INBOX, ...params }: MessageCenterParams) {
  const dispatch = useDispatch();
  // Before the folders ask for theirs: whoever comes in looks for what is new.
  useLayoutEffect(() => void dispatch(actionSelectedIndexProp(folder)), [dispatch, folder]);
  useEffect(() => {
    // Whoever writes chooses from these.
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

/** Messages are between the plan and its member: who helps them reads why there are none here. */
export default function MessageCenterContainer(params: MessageCenterParams) {
  return useSelector(getCaregiverStatus) ? <OnlyForMember /> : <LetterBox {...params} />;
}
