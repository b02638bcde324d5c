import { useIsFocused } from '@react-navigation/native';
import Download from 'lucide-react-native/icons/download';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Share2 from 'lucide-react-native/icons/share-2';
import { useEffect, useEffectEvent, useState } from 'react';
import { Linking, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTexts } from '@/member/texts';
import type { FileContent } from '@/native/files/files';
import { htmlToPdf } from '@/native/files/htmlToPdf';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { fill } from '@/texts/fill';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { AnimateLoader } from '../feedback/AnimateLoader';
import { PageState } from '../page/PageState';
import { Screen } from '../page/Screen';
import { AppText } from '../text/AppText';
import { RecordingMark } from '../text/RecordingMark';
import { useHasRoom } from '../text/useHasRoom';
import { PdfFrame } from './PdfFrame';
import { useDownload } from './useDownload';

interface PdfViewPageProps {
  /** The state of the request for the document. */
  state: 'loading' | 'failed' | 'refused' | 'empty' | 'shown';
  /** The document, or HTML to make one from. */
  document?: FileContent | { html: string };
  /** The title of the document, and the name of the saved file unless `file` is given. */
  title: string;
  file?: string;
  onRetry?: Press;
  /** Another action for the document, such as deleting it. */
  action?: AppButtonProps;
}

/** A document to read, save, share and print. Goes below the header of its screen. */
export function PdfViewPage(props: PdfViewPageProps) {
  const { state, document, title, file = title, onRetry, action } = props;
  const texts = useTexts('pages');
  const download = useDownload();
  const isOpen = useIsFocused();
  const hasRoom = useHasRoom();
  const { width, height } = useWindowDimensions();
  useWithoutTabBar(isOpen && !hasRoom);
  const [position, setPosition] = useState({ page: 0, pages: 0 });
  const [isBroken, setBroken] = useState(false);
  const content = useContent(document, isBroken, () => setBroken(true));

  const save = (saved: FileContent, share?: boolean) =>
    download({ ...saved, title: file, extension: 'text' in saved ? 'html' : 'pdf', share });
  const isReady = state === 'shown' && content !== undefined;
  /** If the app can't load or read a document, the member's browser may. */
  const elsewhere = isBroken && content && 'address' in content ? content.address : undefined;
  let shown = state;
  if (isBroken) shown = 'failed';
  else if (state === 'shown' && !isReady) shown = 'loading';
  // A low, wide window only has room at the side.
  const isBeside = !hasRoom && width > height && shown === 'shown';
  const buttons = isReady ? (
    <>
      {elsewhere ? (
        <AppButton
          title={texts.openInBrowser}
          icon={ExternalLink}
          onPress={() => Linking.openURL(elsewhere).catch(() => {})}
        />
      ) : (
        <AppButton title={texts.save} icon={Download} onPress={() => save(content)} />
      )}
      {elsewhere || 'text' in content ? null : (
        <AppButton kind="outlined" title={texts.share} icon={Share2} onPress={() => save(content, true)} />
      )}
      {action ? <AppButton kind="outlined" {...action} /> : null}
    </>
  ) : null;
  return (
    <Screen
      // A document scrolls itself.
      scrolls={shown !== 'shown'}
      wide
      bottom={isBeside ? null : buttons}
    >
      <PageState
        state={shown}
        title={texts.noDocumentTitle}
        message={texts.noDocumentMessage}
        // The document itself may be damaged or protected.
        failure={isBroken && isReady ? { message: texts.unreadableMessage } : undefined}
        shape={<AnimateLoader style={styles.page} />}
        onRetry={() => {
          setBroken(false);
          return onRetry?.();
        }}
      >
        {content ? (
          <View style={[styles.page, isBeside && styles.sides]}>
            <RecordingMark as="leftOut" style={styles.document}>
              <PdfFrame
                content={content}
                title={title}
                onPage={(page, pages) => setPosition({ page, pages })}
                onFail={() => setBroken(true)}
              />
              {position.pages ? (
                <AppText variant="note" centered style={styles.position}>
                  {fill(texts.pageOf, { page: position.page, pages: position.pages })}
                </AppText>
              ) : 'text' in content ? null : (
                <AnimateLoader style={StyleSheet.absoluteFill} />
              )}
            </RecordingMark>
            {isBeside ? <View style={styles.beside}>{buttons}</View> : null}
          </View>
        ) : null}
      </PageState>
    </Screen>
  );
}

/** Turns HTML into a PDF first. If that fails, the next try makes it again. */
function useContent(
  document: PdfViewPageProps['document'],
  isBroken: boolean,
  onFail: () => void,
): FileContent | undefined {
  const html = document && 'html' in document ? document.html : undefined;
  const [made, setMade] = useState<{ from: string; content: FileContent }>();
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    if (html === undefined || isBroken) return;
    let isCurrent = true;
    htmlToPdf(html).then(
      content => isCurrent && setMade({ from: html, content }),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
    };
  }, [html, isBroken]);
  if (document && !('html' in document)) return document;
  return made?.from === html ? made?.content : undefined;
}

const styles = StyleSheet.create({
  // The full width of the screen, because documents have margins of their own.
  page: { flex: 1, marginHorizontal: -20 },
  document: { flex: 1 },
  sides: { flexDirection: 'row' },
  beside: { width: 180, padding: 15, gap: 10 },
  position: { paddingTop: 8 },
});
