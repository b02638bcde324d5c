import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { type DeviceFacts, deviceFacts } from './deviceFacts';

/** Details about the phone and the installed app, which the plan's support may ask for. */
export default function DeviceInfoScreen() {
  const texts = useTexts('messageCenter');
  const [facts, show] = useState<DeviceFacts>();
  useEffect(() => {
    void deviceFacts.then(show);
  }, []);
  return (
    <>
      <AppHeader text={texts.deviceInfo} hideMenu />
      <Screen tellsPlan>
        {facts ? (
          <>
            <FactCard title={texts.device} facts={facts.device} />
            <FactCard title={texts.operatingSystem} facts={facts.system} />
            <FactCard title={texts.theApp} facts={facts.app} />
          </>
        ) : null}
      </Screen>
    </>
  );
}

function FactCard({ title, facts }: { title: string; facts: readonly { title: string; info: string }[] }) {
  const [titleRoom, infoRoom] = [useRoomFor(90), useRoomFor(180)];
  return (
    <View
      // The page has no buttons, so the text must be focusable for the keyboard to scroll it.
      tabIndex={0}
      style={styles.card}
    >
      <AppText variant="bodyBold" centered color={colors.labelTertiary}>
        {title}
      </AppText>
      {facts.map(fact => (
        <View key={fact.title} accessible style={styles.row}>
          <AppText variant="smallBold" style={[titleRoom, styles.title]}>
            {fact.title}
          </AppText>
          <AppText variant="small" selectable style={[infoRoom, styles.info]}>
            {fact.info}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 10, gap: 8, backgroundColor: colors.systemNegativeDark },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'stretch' },
  title: { padding: 8, backgroundColor: colors.cardBackgroundPrimary },
  info: { padding: 8, backgroundColor: colors.neutral200 },
});
