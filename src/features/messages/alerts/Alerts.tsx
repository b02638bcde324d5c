import Bell from 'lucide-react-native/icons/bell';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { noChoices } from '@/components/lists/filter/choices';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { PageState } from '@/components/page/PageState';
import { textOf } from '@/components/text/markup';
import { formatDate } from '@/format/formatDate';
import { rememberSeenNews } from '@/member/seenNews';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { useKeptState, useModule } from '@/navigation/useModule';
import { Narrowing } from '../filter/Narrowing';
import { dayOfAlert, narrowedAlerts } from '../filter/narrowed';
import type { layouts } from '../screens';
import { getAlertContent } from '../selectors';

/** The plan's announcements for all members. */
export function Alerts({ above }: { above: ReactNode }) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const alerts = useSelector(getAlertContent);
  const { navigate } = useModule<typeof layouts.redesign>();
  const [choices, choose] = useKeptState('alertFilter', noChoices);
  const [isFiltering, setFiltering] = useState(false);
  const store = useStore<object>();
  useEffect(() => {
    // Also an empty list. Otherwise, the next person at this browser could tell that the plan has news.
    if (alerts) rememberSeenNews(store, alerts).catch(() => {});
  }, [alerts, store]);
  if (!alerts?.length)
    return (
      <ScrollView>
        {above}
        <PageState
          state="empty"
          title={texts.notificationZeroStateLabelOne}
          picture={Bell}
          message={`${texts.notificationZeroStateLabelTwo} ${texts.notificationZeroStateLabelThree}`}
          action={{
            title: texts.notifications,
            onPress: () => NavigationService.navigate('pushNotifications'),
          }}
        />
      </ScrollView>
    );
  const years = [...new Set(alerts.map(alert => dayOfAlert(alert).slice(0, 4)))].filter(Boolean);
  const options = years.map(value => ({ value, label: value }));
  const shown = narrowedAlerts(alerts, choices);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {above}
      <View style={styles.filter}>
        <FilterButton title={texts.filter} onPress={() => setFiltering(true)} />
      </View>
      <Narrowing
        sections={[{ key: 'year', title: texts.filterYear, options }]}
        choices={choices}
        onChoose={choose}
        isOpen={isFiltering}
        onClose={() => setFiltering(false)}
      />
      {shown.length ? (
        <RowCard>
          {shown.map(alert => (
            <LinkRow
              key={alert.id}
              title={textOf(alert.title || alert.message || '')}
              note={formatDate(alert.lastModified, 'medium', { language }) ?? undefined}
              onPress={() => navigate('notificationAlertDetail', { alert })}
            />
          ))}
        </RowCard>
      ) : (
        <PageState state="empty" title={texts.noMessagesFound} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 15, gap: 10 },
  filter: { flexDirection: 'row', justifyContent: 'flex-end' },
});
