import CloudOff from 'lucide-react-native/icons/cloud-off';
import Inbox from 'lucide-react-native/icons/inbox';
import Lock from 'lucide-react-native/icons/lock';
import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { getFailureReference } from '@/services/failedRequest';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { textColumn } from '@/themes/metrics';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { RecordingMark } from '../text/RecordingMark';
import { useAnnouncement } from '../text/useAnnouncement';
import { PageShape } from './PageShape';
import { useAskAgain } from './useAskAgain';

interface Notice {
  picture?: Drawing;
  title?: string;
  message?: string;
}

interface PageStateProps extends Notice {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'empty' | 'shown';
  children?: ReactNode;
  /** The outline of the page while it loads, if it isn't a list of cards. */
  shape?: ReactNode;
  /** Offered after a failure. Lost connections and outages are also retried automatically. */
  onRetry?: Press;
  /** Retries automatically after every kind of failure, because without this, the member can do nothing. */
  keepsAsking?: boolean;
  /** What to say after a failure, if the usual text isn't specific enough. */
  failure?: Notice;
  /** What an empty page suggests doing first. */
  action?: { title: string; onPress: Press };
}

/** Shows a page's content, or why there is none. Title, message and picture are those of `empty`. */
export function PageState(props: PageStateProps) {
  const { state, children, shape, onRetry, keepsAsking, failure, action, ...empty } = props;
  const texts = useTexts('general');
  const isCaregiver = useSelector(getCaregiverStatus);
  // After a press on "try again", the button stays until there is an answer.
  const [isRetrying, setRetrying] = useState(false);
  useEffect(() => {
    if (state !== 'loading') setRetrying(false);
  }, [state]);
  const retry = () => {
    setRetrying(true);
    return onRetry?.();
  };
  const isLost = useAskAgain(state, onRetry && retry, { always: keepsAsking });
  if (state === 'shown') return children;
  if (state === 'loading' && !isRetrying) return shape ?? <PageShape />;

  const failed = {
    picture: CloudOff,
    title: texts.serviceErrorTitle,
    message: texts.serviceError,
    ...failure,
    ...(isLost && { message: texts.connectionError }),
  };
  const notices: Record<typeof state, Notice> = {
    loading: failed,
    failed,
    refused: {
      picture: Lock,
      title: texts.noRightTitle,
      message: isCaregiver ? texts.noRightMessage : texts.noRightToOwn,
    },
    empty: { picture: Inbox, ...empty },
  };
  return (
    <StateNotice
      key={state === 'loading' ? 'failed' : state}
      isSaid={state !== 'loading'}
      hasReference={notices[state] === failed && !isLost}
      {...notices[state]}
    >
      {notices[state] === failed && onRetry ? (
        <AppButton {...another} title={texts.tryAgain} busy={state === 'loading'} onPress={retry} />
      ) : null}
      {state === 'empty' && action ? (
        <AppButton {...(action.title === texts.tryAgain ? another : onward)} {...action} />
      ) : null}
    </StateNotice>
  );
}

interface StateNoticeProps extends PropsWithChildren<Notice> {
  isSaid: boolean;
  hasReference: boolean;
}

function StateNotice(props: StateNoticeProps) {
  const { picture, title, message, isSaid, hasReference, children } = props;
  useAnnouncement(...(isSaid ? [title, message] : []));
  return (
    <RecordingMark as="shown" style={styles.notice}>
      {picture ? <Icon of={picture} size={42} color={colors.core3Medium} /> : null}
      {title ? (
        <AppText variant="heading" centered>
          {title}
        </AppText>
      ) : null}
      {message ? (
        <AppText variant="note" centered>
          {message}
        </AppText>
      ) : null}
      {hasReference ? <Reference key={`${isSaid}`} /> : null}
      {children}
    </RecordingMark>
  );
}

/** The failed request's reference. It stays the same until the next try, even if other requests fail. */
function Reference() {
  const { errorReference } = useTexts('general');
  const [reference] = useState(getFailureReference);
  return reference ? (
    <AppText variant="note" centered selectable>
      {fill(errorReference, { reference })}
    </AppText>
  ) : null;
}

const styles = StyleSheet.create({
  notice: { alignSelf: 'center', alignItems: 'center', maxWidth: textColumn, paddingVertical: 25, gap: 8 },
  button: { minWidth: 180, marginTop: 5 },
});

/** "Try again" always looks the same; a first step is a link. */
const another = { kind: 'outlined', style: styles.button } as const;
const onward = { kind: 'link' } as const;
