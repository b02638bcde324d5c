import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import { AppModal } from '@/components/feedback/AppModal';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { phones } from '@/texts/phones';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';

const SIDES = ['sampleFront', 'sampleBack'] as const;

function Front() {
  const texts = useTexts('registration');
  return (
    <View accessible role="img" aria-label={`${texts.memberId}: KX1234`} style={styles.card}>
      <View style={styles.band}>
        <AppText variant="smallBold" color={colors.labelTertiary}>
          {brand.name}
        </AppText>
      </View>
      <View style={styles.content}>
        <AppText variant="note">{texts.sampleName}</AppText>
        <View style={styles.place}>
          <AppText variant="note">{texts.memberId}</AppText>
          <AppText variant="bodyBold">KX1234</AppText>
        </View>
      </View>
    </View>
  );
}

function Back() {
  return (
    <View style={styles.card}>
      <View style={styles.stripe} />
      <View style={styles.content}>
        <AppText variant="note">{brand.name}</AppText>
        <AppText variant="small">{phones.memberServices.number}</AppText>
      </View>
    </View>
  );
}

/** Shows where to find the member ID on the card. */
export function SampleCard() {
  const texts = useTexts('registration');
  const { close } = useTexts('general');
  const [isOpen, setOpen] = useState(false);
  return (
    <Card>
      <View style={styles.row}>
        <Front />
        <View style={styles.words}>
          <AppText variant="small">{texts.memberIdPlace}</AppText>
          <AppButton
            kind="smallLink"
            title={texts.seeBothSides}
            onPress={() => setOpen(true)}
            style={styles.link}
          />
        </View>
      </View>
      <View style={styles.foot}>
        <PhoneText variant="small">{texts.noCard}</PhoneText>
      </View>
      <AppModal
        isVisible={isOpen}
        title={texts.sampleTitle}
        buttons={[{ title: close, kind: 'outlined', onPress: () => setOpen(false) }]}
        onDismiss={() => setOpen(false)}
      >
        <HorizontalPager
          items={SIDES}
          keyOf={side => side}
          renderPage={side => (
            <View style={styles.page}>
              <AppText variant="note">{texts[side]}</AppText>
              {side === 'sampleFront' ? <Front /> : <Back />}
            </View>
          )}
        />
      </AppModal>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  words: { flex: 1, minWidth: 120 },
  link: { alignSelf: 'flex-start' },
  card: {
    width: 150,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
    overflow: 'hidden',
  },
  band: { paddingHorizontal: 10, paddingVertical: 3, backgroundColor: colors.core3Standard },
  stripe: { height: 16, marginTop: 10, backgroundColor: colors.core3Standard },
  content: { padding: 8, gap: 4 },
  place: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderWidth: 2,
    borderColor: colors.core3Standard,
    backgroundColor: colors.core1Light,
  },
  foot: {
    marginTop: 15,
    marginHorizontal: -15,
    paddingTop: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
  },
  page: { alignItems: 'center', gap: 10, paddingVertical: 10 },
});
