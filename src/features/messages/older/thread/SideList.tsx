/*
 * Lists the threads of a folder beside the open one, so that another can be picked without going
 * back. The list holds no selection of its own: a press hands the thread to `onSelect`, and the
 * highlight moves when the caller passes a new `shown`.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { MessageThread } from '@/services/member/mail';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';
import { getDayAndTime } from '../../letters/times';
import { isSame } from '../threadActions';

interface SideListProps {
  threads: readonly MessageThread[];
  shown: MessageThread;
  /**
   * Also called when the member presses the thread that is already open.
   */
  onSelect: (thread: MessageThread) => void;
}

/** The folder's threads next to the open one. */
export function SideList({ threads, shown, onSelect }: SideListProps) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  // `extraData` is needed because the rows depend on `shown`, which is not part of `data`. Without
  // it, the list could keep the highlight on the previous thread. The keys are message ids, so a
  // row keeps its identity when threads are added or removed.
  return (
    <View style={styles.side}>
      <FlashList
        CellRendererComponent={RecycledCell}
        data={threads}
        extraData={shown}
        keyExtractor={({ message }) => message.messageid}
        renderItem={({ item }) => {
          // An empty subject is replaced by a fixed text here, whereas the rows of the folder try
          // the name of the category first.
          const { subject, from, createtimestamp } = item.message;
          return (
            <PressableLink
              aria-current={isSame(item, shown)}
              onPress={() => onSelect(item)}
              style={[styles.row, isSame(item, shown) && styles.chosen]}
            >
              <Icon of={brand.mark} size={24} />
              <View style={styles.texts}>
                <AppText variant="bodyBold" numberOfLines={2}>
                  {subject || texts.noSubject}
                </AppText>
                <AppText variant="note">{from === 'Member' ? texts.you : from}</AppText>
                <AppText variant="note">{getDayAndTime(createtimestamp, language)}</AppText>
              </View>
            </PressableLink>
          );
        }}
      />
    </View>
  );
}

/**
 * `flex: 1` on the texts gives them the width left beside the icon, so that a long subject wraps
 * and is cut after two lines.
 */
const styles = StyleSheet.create({
  side: {
    flex: 1,
    borderRightWidth: 1,
    borderRightColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.listSeparatorPrimary,
  },
  texts: { flex: 1 },
  chosen: { backgroundColor: colors.core1Light },
});
