import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useForm } from '@/components/form/useForm';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { writeNumber } from '@/member/account/contacts';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { booking, type Reach } from '../state';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';

const OF_OTHERS = 'VIM';

interface ContactStepProps {
  visit: OpenVisit;
  /** The member's contact data from the plan. */
  reach: Reach;
  onBack: () => void;
  /** Replaces the back button's action if going back discards the change. */
  onGiveUp?: () => void;
  onDone: () => void;
}

/**
 * Asks how the office can contact the member about this visit. Caregivers can't choose: it always contacts the member.
 */
export function ContactStep({ visit, reach, onBack, onGiveUp, onDone }: ContactStepProps) {
  const dispatch = useDispatch();
  const texts = useTexts('appointmentScheduling');
  const { goOn } = useWords();
  const held = useSelector((root: object) => booking.read(root).appointmentSchedulingContact);
  const isCaregiver = useSelector(getCaregiverStatus);
  const form = useForm<Reach>(
    { email: held?.email || reach.email, mobile: held?.mobile || reach.mobile },
    [],
    { unkept: 'by another day, the member may not want to be reached there' },
  );
  const checks = usePersonChecks<Reach>({ email: 'email', mobile: 'phone' });
  const { leave, terms } = useLeaveApp(openWebPage);
  useEffect(() => sendScreenView('Landed on Member Contact Preferences page'), []);

  const keep = () =>
    dispatch(booking.actions.appointmentSchedulingUserContact(isCaregiver ? reach : form.values));
  const isOfOthers = visit.vendor.vendorContext?.id === OF_OTHERS;
  const links = [
    [texts.vendorTerms, isOfOthers ? texts.termOfServiceHyperlink : texts.docAppointmentTouLink],
    [texts.vendorPrivacy, isOfOthers ? texts.privacyPolicyHyperlink : texts.docAppointmentPrivacyLink],
  ] as const;
  return (
    <VisitPage
      visit={visit}
      name="contact"
      title={texts.contactTitle}
      note={texts.contactNote}
      onBack={
        onGiveUp ??
        (() => {
          keep();
          onBack();
        })
      }
      bottom={
        <AppButton
          title={goOn}
          onPress={() => {
            if (!isCaregiver && !form.check(checks, { every: true })) return;
            keep();
            onDone();
          }}
        />
      }
    >
      {isCaregiver ? (
        <View>
          <AppText variant="bodyBold">{writeNumber(reach.mobile)}</AppText>
          <AppText variant="bodyBold">{reach.email}</AppText>
        </View>
      ) : (
        <>
          <PersonField kind="phone" {...form.field('mobile')} />
          <PersonField kind="email" {...form.field('email')} />
        </>
      )}
      <View style={styles.partner}>
        <AppText variant="note">{texts.vendorNote}</AppText>
        {links.map(([title, address]) =>
          address ? (
            <AppButton
              key={title}
              kind="smallLink"
              title={title}
              onPress={() => {
                sendEvent('Book Appointment Scenario', 'Member Contact Page', `clicked${title}`);
                leave(address);
              }}
            />
          ) : null,
        )}
      </View>
      {terms}
    </VisitPage>
  );
}

const styles = StyleSheet.create({ partner: { alignItems: 'flex-start' } });
