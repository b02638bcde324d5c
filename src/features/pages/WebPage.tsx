import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { WebFrame } from '@/components/outside/WebFrame';
import { AboveKeyboard } from '@/components/page/AboveKeyboard';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { usePageFocus } from '@/components/page/usePageFocus';
import { colors } from '@/themes/colors';

interface WebPageProps {
  address: string;
  title: string;
  /** Told what the page calls itself. */
  onTitle?: (title: string) => void;
  /** Told where a link has led, unless it is the same site. */
  onGuest?: (address?: string) => void;
  /** Instead of saying that the page did not load. */
  onFail?: () => void;
}

/** A web page, covered until it has loaded. */
export function WebPage({ address, title, onTitle, onGuest, onFail }: WebPageProps) {
  const [state, setState] = useState<'loading' | 'failed' | 'shown'>('loading');
  if (state === 'failed')
    return (
      <Screen>
        <PageState state="failed" onRetry={() => setState('loading')} />
      </Screen>
    );
  return (
    <Frame>
      <WebFrame
        address={address}
        title={title}
        onTitle={onTitle}
        onGuest={onGuest}
        onLoad={() => setState('shown')}
        onFail={onFail ?? (() => setState('failed'))}
      />
      {state === 'loading' ? <AnimateLoader style={styles.cover} /> : null}
    </Frame>
  );
}

/** Web pages leave no room for a phone's own bar, nor for its keyboard. */
function Frame({ children }: PropsWithChildren) {
  const frame = useRef<View>(null);
  const { bottom, left, right } = useSafeAreaInsets();
  usePageFocus(frame);
  return (
    <View
      ref={frame}
      role="main"
      style={[styles.page, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <AboveKeyboard isWebPage>
        <View style={styles.filling}>{children}</View>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  page: { flex: 1, backgroundColor: colors.labelTertiary },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.labelTertiary },
});
