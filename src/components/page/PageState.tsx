import CloudOff from 'lucide-react-native/icons/cloud-off';
import Inbox from 'lucide-react-native/icons/inbox';
import Lock from 'lucide-react-native/icons/lock';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { RecordingMark } from '../text/RecordingMark';
import { PageShape } from './PageShape';

interface Notice {
  picture?: Drawing;
  title?: string;
  message?: string;
}

interface PageStateProps extends Notice {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'empty' | 'shown';
  children?: ReactNode;
  /** The page's shape while it loads, when it is not a list of cards. */
  shape?: ReactNode;
  /** After a failure. */
  onRetry?: Press;
  /** The first step that an empty page offers. */
  action?: { title: string; onPress: Press };
}

/** Shows a page's content, or in its place what there is to say. Texts and picture are those of `empty`. */
export function PageState({ state, children, shape, onRetry, action, ...empty }: PageStateProps) {
  const texts = useTexts('general');
  if (state === 'shown') return children;
  if (state === 'loading') return shape ?? <PageShape />;

  const notices: Record<typeof state, Notice> = {
    failed: { picture: CloudOff, title: texts.serviceErrorTitle, message: texts.serviceError },
    refused: { picture: Lock, title: texts.noRightTitle, message: texts.noRightMessage },
    empty: { picture: Inbox, ...empty },
  };
  const { picture, title, message } = notices[state];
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
      {state === 'failed' && onRetry ? (
        <AppButton kind="outlined" title={texts.tryAgain} onPress={onRetry} style={styles.button} />
      ) : null}
      {state === 'empty' && action ? <AppButton kind="link" {...action} /> : null}
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: 25, gap: 8 },
  button: { minWidth: 180, marginTop: 5 },
});
