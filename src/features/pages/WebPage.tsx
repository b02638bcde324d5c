import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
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
  /** Called with the title of the web page. */
  onTitle?: (title: string) => void;
  /** Called with the address if a link leads to another site, and with undefined on the same site. */
  onGuest?: (address?: string) => void;
  /** Called if the page doesn't load. Without it, the page shows an error. */
  onFail?: () => void;
}

/** A web page, which is hidden until it has loaded. */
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

/** Keeps web pages clear of the phone's system bars and keyboard. */
function Frame({ children }: PropsWithChildren) {
  const frame = useRef<ViewInstance>(null);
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
