import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { type PropsWithChildren, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { ShowAll } from '@/navigation/useKeptScroll';
import { colors } from '@/themes/colors';
import { AppButton } from '../buttons/AppButton';
import { IconButton } from '../buttons/IconButton';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useAnnouncement } from '../text/useAnnouncement';
import { useWords } from '../text/useWords';

const levels = {
  success: { icon: CircleCheck, line: colors.systemPositiveDark, ground: colors.cardBackgroundPrimary },
  warning: { icon: TriangleAlert, line: colors.cautionText, ground: colors.systemCautionLight },
  error: { icon: CircleAlert, line: colors.systemNegativeDark, ground: colors.systemNegativeLight },
  info: { icon: Info, line: colors.core3Standard, ground: colors.core1Light },
};

/** How something went that the member has done. */
const answers = new Set<keyof typeof levels>(['success', 'error']);

interface MessageBannerProps extends PropsWithChildren {
  level?: keyof typeof levels;
  title?: string;
  hideIcon?: boolean;
  /** It belongs to the content, such as a card in a list, and isn't read out when it appears. */
  isQuiet?: boolean;
  link?: { title: string; onPress: Press };
  /** Shows a cross. The screen has to remove the banner. */
  onClose?: () => void;
}

/**
 * A message at the top of a page or card. Its content may be bold text, links or an `HtmlViewer`. Levels
 * above `info` are read out when they appear, and what answers a press is scrolled into view.
 */
export function MessageBanner(props: MessageBannerProps) {
  const { level = 'info', title, hideIcon, isQuiet, link, onClose, children } = props;
  const { icon, line, ground } = levels[level];
  const words = useWords();
  useAnnouncement(...(isQuiet || level === 'info' ? [] : [title, children]));
  const banner = useRef<ViewInstance>(null);
  const showAll = useContext(ShowAll);
  const showAnswer = useEffectEvent(() => {
    if (!isQuiet && answers.has(level) && banner.current) showAll?.(banner.current);
  });
  useEffect(() => showAnswer(), []);
  return (
    <View ref={banner} style={[styles.banner, { borderLeftColor: line, backgroundColor: ground }]}>
      {hideIcon ? null : <Icon of={icon} size={20} color={line} />}
      <View style={styles.texts}>
        {title ? <AppText variant="bodyBold">{title}</AppText> : null}
        {typeof children === 'string' ? <AppText variant="small">{children}</AppText> : children}
        {link ? <AppButton kind="smallLink" {...link} style={styles.link} /> : null}
      </View>
      {onClose ? (
        <IconButton icon={X} size={18} label={words.close} onPress={onClose} style={styles.close} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: 10, padding: 12, paddingLeft: 15, borderLeftWidth: 3 },
  texts: { flex: 1 },
  link: { alignSelf: 'flex-start', marginBottom: -10 },
  close: { marginVertical: -12, marginRight: -10 },
});
