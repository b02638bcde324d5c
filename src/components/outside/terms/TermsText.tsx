import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { HtmlViewer } from '../../text/HtmlViewer';

/** This close to the last line counts as the end. */
const nearEnd = 20;

interface TermsTextProps {
  title: string;
  content?: string;
  /** Of the height of a phone held upright, what the text gets. */
  share: number;
  /** True while the whole text is in view, and for good once its end was reached. */
  onRead: (isRead: boolean) => void;
}

/** A text to read to its end. */
export function TermsText({ title, content, share, onRead }: TermsTextProps) {
  const { width, height } = useWindowDimensions();
  const upright = isTablet ? 0.5 : share;
  const [box, setBox] = useState(0);
  const [text, setText] = useState(0);
  const [hasReachedEnd, setReachedEnd] = useState(false);

  const isRead = hasReachedEnd || (text > 0 && text <= box);
  const tell = useEffectEvent(onRead);
  useEffect(() => tell(isRead), [isRead]);

  return (
    <ScrollView
      style={[styles.box, { maxHeight: height * (height > width ? upright : 0.25) }]}
      contentContainerStyle={styles.text}
      nestedScrollEnabled
      aria-label={title}
      tabIndex={0}
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => setBox(nativeEvent.layout.height)}
      onContentSizeChange={(_width, contentHeight) => setText(contentHeight)}
      onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
        if (layoutMeasurement.height + contentOffset.y >= contentSize.height - nearEnd) setReachedEnd(true);
      }}
    >
      <HtmlViewer value={content} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 0,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  text: { padding: 15 },
});
