import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { HtmlViewer } from '../../text/HtmlViewer';
import { useHasRoom } from '../../text/useHasRoom';

/** In points: this close to the last line counts as the end. */
const nearEnd = 20;

interface TermsTextProps {
  title: string;
  content?: string;
  /** The text's share of the height of an upright phone. */
  share: number;
  /** Fills the rest of the page instead. */
  fillsPage?: boolean;
  /** Called with true while the whole text is visible, and permanently once its end was reached. */
  onRead: (isRead: boolean) => void;
}

/** A text that has to be read to the end. */
export function TermsText({ title, content, share, fillsPage, onRead }: TermsTextProps) {
  const { width, height } = useWindowDimensions();
  const upright = isTablet ? 0.5 : share;
  const [box, setBox] = useState(0);
  const [text, setText] = useState(0);
  const [hasReachedEnd, setReachedEnd] = useState(false);

  const hasRoom = useHasRoom();
  // Without room for a scrolling box, the text is part of the page, and the buttons come after its end.
  const isRead = !hasRoom || hasReachedEnd || (text > 0 && text <= box);
  const tell = useEffectEvent(onRead);
  useEffect(() => tell(isRead), [isRead]);

  if (!hasRoom)
    return (
      <View style={[styles.box, styles.text]}>
        <HtmlViewer value={content} />
      </View>
    );
  const maxHeight = height * (height > width ? upright : 0.25);
  return (
    <ScrollView
      style={[styles.box, fillsPage ? styles.filling : { maxHeight }]}
      contentContainerStyle={styles.text}
      nestedScrollEnabled
      role="region"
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
  filling: { flexGrow: 1, flexShrink: 0, flexBasis: 250 },
  text: { padding: 15 },
});
