import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatCount } from '@/format/formatCount';
import { useTexts } from '@/member/texts';
import type { ConversationEntry } from '@/services/member/messages';
import { colors } from '@/themes/colors';
import { INBOX, isUnread } from '../conversations';
import { getUnreadCount } from '../selectors';

/** Shorter texts don't count as a search yet. */
const SEARCH = 3;

interface CountRowProps {
  state: string;
  list: readonly ConversationEntry[];
  folder: number;
  total: number;
  searched: string;
  /** Some of the loaded messages are hidden. */
  isFiltered: boolean;
}

/** The number of messages in the folder, and how many of them are unread. */
export function CountRow({ state, list, folder, total, searched, isFiltered }: CountRowProps) {
  const texts = useTexts('messageCenter');
  const first = searched.length >= SEARCH ? texts.totalFound : texts.totalMessages1;
  const all = useSelector(getUnreadCount);
  const unread = isFiltered || searched ? list.filter(({ message }) => isUnread(message)).length : all;
  // Either the page already says that there are none, or the number is still unknown.
  if (!total || (!list.length && state !== 'shown')) return <View style={styles.row} />;
  return (
    <View style={styles.row}>
      <AppText variant="note">
        {[first, formatCount(list.length), texts.totalMessages2, formatCount(total), texts.totalMessages3]
          .filter(Boolean)
          .join(' ')}
      </AppText>
      {folder === INBOX ? <AppText variant="note">{`${texts.messageCenterUnread} ${unread}`}</AppText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 15,
    minHeight: 37,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
  },
});
