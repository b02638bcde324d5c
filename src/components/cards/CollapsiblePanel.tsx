import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactNode, useState } from 'react';
import {
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { unfolding } from '@/native/device/unfolding';
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { useIsPrinting } from '@/native/page/useIsPrinting';
import type { Drawing } from '@/themes/drawings';
import { fontPoints } from '@/themes/fontUnit';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

const { linear } = LayoutAnimation.Types;
const { opacity } = LayoutAnimation.Properties;
const opening = {
  duration: 350,
  create: { type: linear, property: opacity },
  update: { type: linear, property: opacity },
  delete: { type: linear, property: opacity, duration: 200 },
};

interface CollapsiblePanelProps {
  title: string;
  /** Small text above and below the title, which is part of its button. */
  lead?: string;
  note?: string;
  icon?: Drawing;
  /** Replaces the icon. */
  picture?: ReactNode;
  /** Next to the title, even while the panel is closed. */
  aside?: ReactNode;
  /** Below the title, even while the panel is closed. */
  summary?: ReactNode;
  /** Omitted if the screen shows the content elsewhere. */
  children?: ReactNode;
  /** For a screen that opens and closes the panel itself, as with `usePanels`. */
  isOpen?: boolean;
  startsOpen?: boolean;
  onToggle?: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A title that opens and closes the content below it. Use it in a `RowCard` or alone. */
export function CollapsiblePanel(props: CollapsiblePanelProps) {
  const { title, lead, note, icon, picture, aside, summary, children, onToggle, style } = props;
  const [isOpenHere, setOpenHere] = useState(props.startsOpen ?? false);
  const { fontScale } = useWindowDimensions();
  const isStill = useReducedMotion();
  const isOpen = props.isOpen ?? isOpenHere;
  const isPrinting = useIsPrinting();

  const toggle = () => {
    if (!isStill) LayoutAnimation.configureNext(opening);
    setOpenHere(!isOpen);
    onToggle?.(!isOpen);
  };
  return (
    <View style={style}>
      <Pressable role="button" onPress={toggle} style={styles.header} {...unfolding(isOpen, toggle)}>
        {picture ?? (icon ? <Icon of={icon} size={20} /> : null)}
        <View style={styles.words}>
          <View style={[styles.title, { flexBasis: fontPoints(100) * fontScale }]}>
            {lead ? <AppText variant="note">{lead}</AppText> : null}
            <AppText variant="bodyBold">{title}</AppText>
            {note ? <AppText variant="note">{note}</AppText> : null}
          </View>
          {aside}
        </View>
        <Icon of={isOpen ? ChevronUp : ChevronDown} size={18} />
      </Pressable>
      {summary ? <View style={styles.summary}>{summary}</View> : null}
      {(isOpen || isPrinting) && children ? <View style={styles.content}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingVertical: 10 },
  /** If large text leaves no room next to the title, that part moves below it. */
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, rowGap: 5 },
  title: { flexGrow: 1, flexShrink: 1 },
  summary: { marginTop: -8, paddingBottom: 12 },
  content: { gap: 10, paddingBottom: 15 },
});
