/*
 * Sums up one outside app in a card: its name, status, what it reads and since when. The card
 * navigates nowhere itself; the list passes in what the two links do, and leaving out `onStop`
 * removes the link for stopping.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { OutsideApp } from '@/services/member/account';
import { AppStatus } from './AppStatus';
import { useAppDays } from './useAppDays';

interface AppCardProps {
  app: OutsideApp;
  onDetails: () => void;
  /** Omitted if the app has already stopped, or the member may not stop it. */
  onStop?: () => void;
}

export function AppCard({ app, onDetails, onStop }: AppCardProps) {
  const texts = useTexts('myAccount');
  const days = useAppDays(app);
  // Several cards repeat the same link titles, so the label adds the app's name for screen
  // readers, as in "Stop sharing: Larkstep". The tests find the link by this label too.
  const named = (title: string) => `${title}: ${app.appName}`;
  return (
    <Card>
      <View style={styles.head}>
        <AppText variant="bodyBold" style={styles.name}>
          {app.appName}
        </AppText>
        <AppStatus app={app} />
      </View>
      {app.reads ? <AppText variant="note">{app.reads}</AppText> : null}
      <AppText variant="note">{days}</AppText>
      <View style={styles.actions}>
        <AppButton
          kind="smallLink"
          startsLeft
          title={texts.details}
          label={named(texts.details)}
          onPress={onDetails}
        />
        {onStop ? (
          <AppButton
            kind="smallLink"
            title={texts.stopSharing}
            label={named(texts.stopSharing)}
            onPress={onStop}
          />
        ) : null}
      </View>
    </Card>
  );
}

/**
 * The name takes all the free width, which pushes the status to the far edge. The links wrap onto
 * a second row if large text leaves too little room.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 25, marginBottom: -10 },
});
