import { type PropsWithChildren, type ReactNode, useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShowAll, ToTop, useKeptScroll } from '@/navigation/useKeptScroll';
import { ModuleContext, nameOf } from '@/navigation/useModule';
import { colors } from '@/themes/colors';
import { cardColumns, textColumn } from '@/themes/metrics';
import '../buttons/browserLook';
import { countPresses } from '../buttons/usePress';
import { useHasRoom } from '../text/useHasRoom';
import { AboveKeyboard } from './AboveKeyboard';
import { OldAnswers } from './OldAnswers';
import { PageContext, useOpenPage } from './PageContext';
import { PlanStrip } from './PlanStrip';
import './printing';
import { useFieldInView } from './useFieldInView';
import { usePageFocus } from './usePageFocus';

interface ScreenProps extends PropsWithChildren {
  /**
   * Stays at the top: what the page can't be read without, such as column headings. Keep it low if
   * `useHasRoom` is false.
   */
  top?: ReactNode;
  /** Stays at the bottom, near the thumb: the main button and what belongs to it. */
  bottom?: ReactNode;
  /** `bottom` shows the result of presses on the page, so it stays visible even in low windows. */
  bottomAnswers?: boolean;
  /** `bottom` belongs to the columns above it, like `top`. */
  bottomInLine?: boolean;
  /** A `FloatingButton`. The page's content ends above it. */
  floating?: ReactNode;
  /** There is no header above the page. */
  headerless?: boolean;
  /** False for lists that scroll themselves. */
  scrolls?: boolean;
  /** Uses the whole width of a tablet, for cards in columns. */
  wide?: boolean;
  /** Nothing between top and bottom can be pressed, so the page takes the focus for scrolling by keyboard. */
  isText?: boolean;
  /** Identifies the step, if several share one screen of a feature. Each starts at its top. */
  step?: string;
  /** The page itself says whose plan is open and whether it is valid, or is about something else. */
  tellsPlan?: boolean;
}

/** In windows this high, such as an upright tablet's, a short page and its main button would be far apart. */
const highWindow = 1000;

/** The frame of every page. */
export function Screen(props: ScreenProps) {
  const { children, top, bottom, floating, headerless = false, scrolls = true, wide = false } = props;
  const { isText, step, tellsPlan = false, bottomAnswers = false, bottomInLine = false } = props;
  const insets = useSafeAreaInsets();
  const frame = useRef<ViewInstance>(null);
  const module = useContext(ModuleContext);
  const scroll = useKeptScroll(step);
  const [pressesBefore] = useState(countPresses);
  const showAnswer = (part: ViewInstance) => countPresses() > pressesBefore && scroll.showAll(part);
  const content = useFieldInView(scroll.showAll);
  const openPage = useOpenPage();
  usePageFocus(frame);
  const column = [styles.column, !wide && styles.narrow, wide && scrolls && styles.cards];
  const head = top ? <View style={[column, styles.top]}>{top}</View> : null;
  const foot = bottomInLine ? [column, styles.foot] : [styles.column, styles.narrow, styles.bottom];
  const area = bottom ? <View style={foot}>{bottom}</View> : null;
  const hasRoom = useHasRoom();
  const isHigh = useWindowDimensions().height >= highWindow;
  const bottomPlace = !scrolls || hasRoom ? 'stays' : bottomAnswers ? 'staysSmall' : 'scrolls';

  const page = {
    paddingTop: headerless ? insets.top : 0,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };
  return (
    <PageContext value={openPage}>
      <View
        ref={frame}
        // Helps to find the code of a page.
        testID={module ? nameOf(module) : undefined}
        // `KeyboardAvoidingView` replaces its own padding.
        style={[styles.page, page]}
        role="main"
      >
        {tellsPlan ? null : <PlanStrip />}
        <AboveKeyboard>
          {head}
          {scrolls ? (
            <ScrollView
              {...scroll.props}
              tabIndex={isText ? 0 : undefined}
              style={area && isHigh ? styles.near : undefined}
              contentContainerStyle={[styles.scrolled, isHigh && styles.scrolledHigh]}
              keyboardShouldPersistTaps="handled"
            >
              <View ref={content} style={[column, styles.content, floating ? styles.aboveFloating : null]}>
                <ToTop value={scroll.toTop}>
                  <ShowAll value={showAnswer}>
                    <OldAnswers />
                    {children}
                  </ShowAll>
                </ToTop>
              </View>
              {bottomPlace === 'scrolls' ? area : null}
            </ScrollView>
          ) : (
            <View style={[column, styles.filling]}>
              <OldAnswers />
              {children}
            </View>
          )}
          {bottomPlace === 'stays' ? area : null}
          {bottomPlace === 'staysSmall' && area ? (
            <ScrollView style={styles.small} keyboardShouldPersistTaps="handled">
              {area}
            </ScrollView>
          ) : null}
          {floating}
        </AboveKeyboard>
      </View>
    </PageContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundPrimary },
  column: { width: '100%', alignSelf: 'center', paddingHorizontal: 20 },
  narrow: { maxWidth: textColumn + 40 },
  cards: { maxWidth: cardColumns + 40 },
  scrolled: { flexGrow: 1 },
  near: { flexGrow: 0 },
  /** Keeps the button in the same place on successive pages. */
  scrolledHigh: { minHeight: 440 },
  content: { flexGrow: 1, paddingVertical: 20, gap: 15 },
  aboveFloating: { paddingBottom: 80 },
  filling: { flex: 1 },
  top: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: colors.borderPrimary },
  bottom: { paddingVertical: 15, gap: 10 },
  foot: { paddingVertical: 5, borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  small: { flexGrow: 0, flexShrink: 0, maxHeight: '50%' },
});
