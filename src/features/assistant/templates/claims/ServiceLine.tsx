/*
 * Draws a service as a row and keeps its costs in a modal at the bottom of the screen. The row
 * shows a status only if `isKnownStatus` finds a colour for it, while the modal shows whatever
 * status there is. "Pending/In Process", for example, becomes "pendinginprocess", which has no
 * colour, so it appears only after a press.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/feedback/AppModal';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import type { ChatServiceLine } from '@/services/chat/templates';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { Amounts } from './Amounts';
import { ChatStatus, isKnownStatus } from './ChatStatus';

/** One service of a claim. Pressing it shows the costs. */
export function ServiceLine({ service }: { service: ChatServiceLine }) {
  // Belongs to this row alone, so opening the costs doesn't change which claim is unfolded.
  const [isOpen, setOpen] = useState(false);
  // The description is both the row's text and the modal's title, so a missing one is made empty
  // for both.
  const { desc = '', status } = service;
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)} style={styles.row}>
        <View style={styles.words}>
          <AppText numberOfLines={2}>{desc}</AppText>
          {isKnownStatus(status) ? <ChatStatus status={status} /> : null}
        </View>
        <Icon of={ChevronRight} size={18} color={colors.iconSecondary} />
      </Pressable>
      <AppModal isVisible={isOpen} title={desc} place="bottom" closable onDismiss={() => setOpen(false)}>
        <View style={styles.heading}>
          <Icon of={Stethoscope} size={isTablet ? 45 : 29} />
          <ChatStatus status={status} />
        </View>
        <Amounts amounts={service.amounts} />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
