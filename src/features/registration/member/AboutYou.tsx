/*
 * Renders the step in which members identify themselves with the data on their ID card. The typed
 * values are checked on the device and sent, and the status of the answer then shows a banner,
 * points to the other app or completes the step. On completion the values go to the store, and the
 * plan's answer goes to the parent through onKnown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import { brand } from '@/themes/brand';
import { ACCOUNT_AGE } from '../shared/age';
import { mayReset, useOtherApp } from '../shared/brands';
import { changeWay } from '../shared/leave';
import { SampleCard } from '../shared/SampleCard';
import { useStep } from '../shared/useStep';
import { beginWith, useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';
import type { Frame } from './steps';

/**
 * One list drives the form, its value type and the checks, so a new field also needs an entry in
 * KINDS.
 */
const FIELDS = ['memberId', 'firstName', 'lastName', 'dateOfBirth', 'zipCode'] as const;
type Fields = Record<(typeof FIELDS)[number], string>;

const KINDS = {
  memberId: 'memberId',
  firstName: 'firstName',
  lastName: 'lastName',
  dateOfBirth: 'birthday',
  zipCode: 'zip',
} as const;

interface AboutYouProps {
  /**
   * Receives the whole answer, and only after the typed values have been stored.
   */
  frame: Frame;
  onKnown: (person: IdentificationAnswer) => void;
}

/** Finds the member's plan with the data on their ID card. */
export function AboutYou({ frame, onKnown }: AboutYouProps) {
  const texts = useTexts('registration');
  const store = useStore<object>();
  const offerOtherApp = useOtherApp();
  // Only one banner can be shown at a time, and none while this is undefined.
  const [refusal, setRefusal] = useState<'notFound' | 'hasAccount'>();
  const checks = usePersonChecks<Fields>(KINDS, { fromAge: ACCOUNT_AGE });
  const form = useTypedForm(FIELDS, checks);
  const { ask, notice } = useStep(
    registration.actions.sendRegistrationIdentificationRequest,
    'identificationStatus',
    (status, person) => {
      // Both refusals return undefined, which counts as handled. Only false leaves the status to
      // useStep's notice.
      if (status === STATUS.hasAccount) return setRefusal('hasAccount');
      if (status === STATUS.noMatch) return setRefusal('notFound');
      if (status !== STATUS.done) return false;
      // A person can be found and still not go on here, depending on the contract. This is checked
      // before anything is stored, so the registration data stay as they were for those who are
      // sent to the other app.
      if (!mayReset(person.contractIndicator)) return offerOtherApp(texts.webNavigateUrl);
      // Stored before onKnown opens the next step, so that the data are there when it needs them.
      beginWith(store, form.values);
      onKnown(person);
    },
  );
  const identify = () => {
    // Also runs if the check below fails, so a refusal doesn't remain beside the messages on the
    // fields.
    setRefusal(undefined);
    if (!form.check(checks, { every: true })) return;
    const { memberId, firstName, lastName, dateOfBirth, zipCode } = form.values;
    // The request uses other names than the form: memberId is sent as memberNumber, dateOfBirth as
    // dob and zipCode as zip.
    return ask({
      role: 'member',
      context: 'register',
      appId: brand.appId,
      transactionId: '12345',
      memberNumber: memberId,
      firstName,
      lastName,
      dob: dateOfBirth,
      zip: zipCode,
    });
  };
  const { pressOnce, isBusy } = usePress(identify);
  // Takes the member ID and the date of birth along, so they needn't be lost when the member
  // changes to finding a user ID.
  const findUserId = () => {
    const { memberId, dateOfBirth } = form.values;
    changeWay('forgotUserID', { typed: { memberId, dateOfBirth } });
  };
  return (
    <StepPage
      {...frame}
      title={texts.whoAreYou}
      note={texts.whoAreYouNote}
      bottom={
        <>
          {notice}
          {refusal === 'notFound' ? (
            <MessageBanner level="error" title={texts.notFoundTitle}>
              <PhoneText variant="small">{texts.notFound}</PhoneText>
            </MessageBanner>
          ) : null}
          {refusal === 'hasAccount' ? (
            <MessageBanner
              level="warning"
              title={texts.hasAccountTitle}
              link={{ title: texts.findUserId, onPress: findUserId }}
            >
              {texts.hasAccount}
            </MessageBanner>
          ) : null}
          <AppButton title={texts.next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <PersonField kind="memberId" {...form.field('memberId')} />
      <SampleCard />
      <View style={styles.line}>
        <PersonField kind="firstName" style={styles.half} {...form.field('firstName')} />
        <PersonField kind="lastName" style={styles.half} {...form.field('lastName')} />
      </View>
      <View style={styles.line}>
        <PersonField kind="birthday" style={styles.half} {...form.field('dateOfBirth')} />
        <PersonField kind="zip" style={styles.half} {...form.field('zipCode')} onSubmitEditing={pressOnce} />
      </View>
    </StepPage>
  );
}

/**
 * Two halves and the gap need 140 + 140 + 15 = 295 points. On a line at least that wide they stand
 * next to each other and grow to fill it; on a narrower one the second wraps below.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  // Side by side, unless the text is large.
  half: { flexGrow: 1, flexBasis: 140 },
});
