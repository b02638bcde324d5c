/*
 * Shows the statements of a chat message as cards, each of which downloads its statement when
 * pressed. The message gives the kind of statement and the list; useStatementFile turns the kind
 * into a save function, which a card calls with its own guid. One state value, the position of the
 * card being saved, both swaps that card's icon for bubbles and blocks presses on all cards until
 * the save ends.
 */
import Download from 'lucide-react-native/icons/download';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import type { TemplateProps } from '../Template';
import { useStatementFile } from './useStatementFile';

const MONTHLY = 'monthlyHealthStatement';

/** Statements that the member can save one at a time. */
export default function DocsAndFormsDownloadTemplate({ message }: TemplateProps<'statements'>) {
  const text = useChatText();
  const language = useLanguage();
  const { statementType, data } = message.metaInfo ?? {};
  const save = useStatementFile(statementType);
  // Undefined means that nothing is being saved. The first card has position 0, so this has to be
  // compared with undefined and not tested for truth.
  const [saving, setSaving] = useState<number>();

  const press = async (position: number, guid?: string) => {
    setSaving(position);
    await save(guid);
    setSaving(undefined);
  };
  return listed(data?.statementsList).map(({ guid, key_statementDate: date = '' }, position) => {
    // Only the monthly kind has a title. For another kind the card leaves out the bold line and
    // shows just the date.
    const title = statementType === MONTHLY ? text('monthlyHealthStatement') : '';
    // A date for which formatDate gives nothing is shown as it came.
    const note = `${text('label_statementDate')}: ${formatDate(date, 'long', { language }) ?? date}`;
    return (
      <Pressable
        key={guid ?? date}
        role="button"
        aria-label={`${title}, ${note}`}
        disabled={saving !== undefined}
        onPress={() => press(position, guid)}
        style={styles.card}
      >
        <View style={styles.texts}>
          {title ? <AppText variant="bodyBold">{title}</AppText> : null}
          <AppText variant="note">{note}</AppText>
        </View>
        {saving === position ? <Bubbles size={16} /> : <Icon of={Download} size={20} />}
      </Pressable>
    );
  });
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: touchSize,
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderLeftWidth: 5,
    borderColor: colors.borderPrimary,
    borderLeftColor: colors.core1Dark,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  texts: { flex: 1 },
});
