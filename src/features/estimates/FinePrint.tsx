import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** Says that an estimate isn't a bill. A button opens the details. */
export function FinePrint() {
  const { notABill, whatItCounts } = useTexts('setsOfServicesCompare');
  const { ostrelaDisclaimer } = useTexts('providerSearch');
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.line}>
      <AppText variant="note">{notABill}</AppText>
      <AppButton kind="smallLink" title={whatItCounts} onPress={() => setOpen(true)} />
      {isOpen ? (
        <Dialog title={whatItCounts} closable onDismiss={() => setOpen(false)}>
          <NotificationsAndDisclaimers />
          {ostrelaDisclaimer ? <AppText variant="note">{ostrelaDisclaimer}</AppText> : null}
        </Dialog>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
