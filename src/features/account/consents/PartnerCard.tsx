import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { InfoTip } from '@/components/feedback/InfoTip';
import { CheckBox } from '@/components/form/CheckBox';
import { AppText } from '@/components/text/AppText';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import type { ConsentCardProps } from './cardProps';
import { itemOf } from './choices';

/** Consents for the plan's partner practice. A consent that has been given can only be withdrawn. */
export function PartnerCard({ items, consents, tell }: ConsentCardProps) {
  const texts = useTexts('myAccount');
  const mayEdit = useSelector(
    (root: object) => getPermissions(root)?.communicationPreferences?.MyPlanSMS === 'edit',
  );
  const item = itemOf(items, 'ZEROZUZ');
  if (!item) return null;
  const isGiven = item.emailConsentAccepted || item.phoneConsentAccepted;
  const { choices, choose, mobiles } = consents;
  const hasPhone = item.phoneConsentAccepted || mobiles.length > 0;
  return (
    <Card>
      <View style={styles.heading}>
        <AppText variant="bodyBold" style={styles.title}>
          {texts.zerozuzCommunicationTitle}
        </AppText>
        <View style={styles.tip}>
          <InfoTip title={texts.zerozuzPreferences}>{texts.zerozuzPreferencesDesc}</InfoTip>
        </View>
      </View>
      <AppText variant="note">{isGiven ? texts.zerozuzToolTip : texts.zerozuzCommunicationDesc}</AppText>
      <CheckBox
        isChecked={choices.partnerEmail}
        disabled={!mayEdit}
        onChange={partnerEmail => {
          tell('partnerEmail', partnerEmail);
          choose({ partnerEmail });
        }}
      >
        {texts.zerozuzEmail}
      </CheckBox>
      <CheckBox
        isChecked={choices.partnerPhone}
        disabled={!mayEdit || !hasPhone}
        onChange={partnerPhone => {
          tell('partnerPhone', partnerPhone);
          choose({ partnerPhone });
        }}
      >
        {texts.zerozuzPhone}
      </CheckBox>
      {mayEdit && !hasPhone ? <AppText variant="note">{texts.noNumber}</AppText> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  tip: { marginVertical: -10 },
});
