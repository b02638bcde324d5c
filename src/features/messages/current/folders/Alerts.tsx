/*
 * Lists the plan's alerts from the store, each as a row that opens its own page. Nothing is
 * requested here: the rows follow what getAlertContent finds. The alert itself is handed to the
 * detail page, so that page need not look it up again by id.
 */
import Bell from 'lucide-react-native/icons/bell';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { textOf } from '../../extractPTagText';
import type { layouts } from '../../screens';
import { getAlertContent } from '../../selectors';

/** What the plan tells all its members. */
export function Alerts() {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const alerts = useSelector(getAlertContent);
  const { navigate } = useModule<typeof layouts.redesign>();
  // A list that is missing and one that is empty look the same here: both show the bell and its
  // text instead of an empty card.
  if (!alerts?.length)
    return (
      <PageState
        state="empty"
        title={texts.notificationZeroStateLabelOne}
        picture={Bell}
        message={`${texts.notificationZeroStateLabelTwo} ${texts.notificationZeroStateLabelThree}`}
      />
    );
  // A row without a title falls back to its message, and textOf takes the text from either. If
  // formatDate gives null, the row has no note.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RowCard>
        {alerts.map(alert => (
          <LinkRow
            key={alert.id}
            title={textOf(alert.title || alert.message || '')}
            note={formatDate(alert.lastModified, 'medium', { language }) ?? undefined}
            onPress={() => navigate('notificationAlertDetail', { alert })}
          />
        ))}
      </RowCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 15 } });
