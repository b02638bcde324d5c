import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { CheckBox } from '@/components/form/CheckBox';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { getPermissions } from '@/member/account/permissions';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { ConsentCardProps } from './cardProps';
import { itemOf } from './choices';
import { PhoneChoice } from './PhoneChoice';

interface PlanCardProps extends ConsentCardProps {
  /** Opens the confirmation of the mobile number. Omitted if it is already confirmed. */
  confirmMobile?: () => void;
}

/** Consent to reminders and news about the member's own care. */
export function PlanCard(props: PlanCardProps) {
  const { items, consents, tell, openContacts, confirmMobile } = props;
  const texts = useTexts('myAccount');
  const rules = useSelector(getPermissions)?.communicationPreferences;
  const isMedicare = useSelector(getOrvStatus);
  const email = itemOf(items, 'myPlanEmail');
  const text = itemOf(items, 'myPlanSms');
  const isHidden = rules?.MyPlanEmail === '' && rules.MyPlanSMS === '' && !isMedicare;
  if ((!email && !text) || isHidden) return null;
  const { choices, choose, mobiles } = consents;
  const isOwn = rules?.MyPlanEmail === 'edit' || rules?.MyPlanSMS === 'edit';
  const isConfirmed = email?.verified === true;
  const mayEmail = rules?.MyPlanEmail === 'edit' && (email?.optIn || isConfirmed);
  const mayText = rules?.MyPlanSMS === 'edit' && (text?.optIn || mobiles.length > 0);
  return (
    <Card>
      <AppText variant="bodyBold">{texts.myPlanTitle}</AppText>
      <AppText variant="note">{texts.myPlanNote}</AppText>
      {email?.value ? (
        <CheckBox
          isChecked={choices.planEmail}
          disabled={!mayEmail}
          onChange={planEmail => {
            tell('planEmail', planEmail);
            choose({ planEmail });
          }}
        >
          {fill(texts.emailTo, { address: email.value })}
        </CheckBox>
      ) : null}
      {isOwn && email && !isConfirmed ? (
        <AppText variant="note">
          {email.value ? fill(texts.confirmForEmails, { address: email.value }) : texts.noEmail}
        </AppText>
      ) : null}
      {text ? (
        <CheckBox
          isChecked={choices.planText}
          disabled={!mayText}
          onChange={planText => {
            tell('planText', planText);
            choose({ planText });
          }}
        >
          {texts.textTo}
        </CheckBox>
      ) : null}
      {text && choices.planText ? (
        <PhoneChoice
          phones={mobiles}
          selected={choices.textNumber}
          isResting={!mayText}
          onSelect={textNumber => choose({ textNumber })}
        />
      ) : null}
      {isOwn && text && !mobiles.length ? <AppText variant="note">{texts.noNumber}</AppText> : null}
      {isOwn && text && confirmMobile ? (
        <AppButton
          kind="smallLink"
          title={texts.confirmYourMobile}
          onPress={confirmMobile}
          style={styles.link}
        />
      ) : null}
      {isOwn ? (
        <AppButton
          kind="smallLink"
          title={texts.changeContactData}
          onPress={openContacts}
          style={styles.link}
        />
      ) : (
        <PhoneText variant="note">{texts.onlyLook}</PhoneText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
