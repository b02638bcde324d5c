/*
 * Shows two independent samples: entering a verification code, and a form with a person's details.
 * For the code, a radio button decides what the simulated check answers after a second, so each
 * outcome can be tried without a service. For the person, one table of kinds yields the checks,
 * and these go both to useForm and to the Check button.
 */
import { useState } from 'react';
import { AppButton } from '../buttons/AppButton';
import { Card } from '../cards/Card';
import { SectionHeading } from '../cards/SectionHeading';
import { type CodeAnswer, useVerificationCode } from '../form/code/useVerificationCode';
import { VerificationCode } from '../form/code/VerificationCode';
import { AddressFields, addressKinds, NO_ADDRESS } from '../form/person/AddressFields';
import { ChosenField } from '../form/person/ChosenField';
import { PersonField } from '../form/person/PersonField';
import { usePersonChecks } from '../form/person/usePersonChecks';
import { RadioButtons } from '../form/RadioButtons';
import { useForm } from '../form/useForm';
import { AppText } from '../text/AppText';

/**
 * Maps each field of the form to the kind of check it gets. Names and kinds mostly agree, but
 * password is checked as 'newPassword'. Without "as const" the kinds would widen to plain strings.
 */
const kinds = {
  firstName: 'firstName',
  lastName: 'lastName',
  email: 'email',
  phone: 'phone',
  birthday: 'birthday',
  userId: 'userId',
  password: 'newPassword',
  ...addressKinds,
} as const;

/**
 * Starting values of the form, whose type also tells usePersonChecks which fields exist. A new
 * field belongs here and in the kinds above.
 */
const NOBODY = {
  ...{ firstName: '', lastName: '', email: '', phone: '', birthday: '', userId: '', password: '' },
  ...NO_ADDRESS,
};

function Person() {
  // Here userId is the name of a field, not an id. The second address line may stay empty, and 18
  // is the lowest age.
  const checks = usePersonChecks<typeof NOBODY>(kinds, {
    optional: ['addressLine2'],
    fromAge: 18,
    userId: 'userId',
  });
  const form = useForm(NOBODY, checks);
  return (
    <>
      <PersonField kind="firstName" {...form.field('firstName')} />
      <PersonField kind="lastName" {...form.field('lastName')} />
      <PersonField kind="birthday" {...form.field('birthday')} />
      <PersonField kind="email" {...form.field('email')} />
      <PersonField kind="phone" label="Mobile number" {...form.field('phone')} />
      <AddressFields form={form} />
      <ChosenField kind="userId" {...form.field('userId')} />
      <ChosenField kind="newPassword" userId={form.values.userId} {...form.field('password')} />
      <AppButton title="Check" kind="outlined" onPress={() => form.check(checks, { every: true })} />
    </>
  );
}

const wait = () => new Promise(resolve => setTimeout(resolve, 1000));
/**
 * The first four are passed on as they are; 'locked' is turned into an object by the check below.
 */
const answers = ['accepted', 'refused', 'expired', 'unknown', 'locked'].map(value => ({
  value,
  label: value,
}));

function Code() {
  const [answer, setAnswer] = useState('refused');
  const code = useVerificationCode({
    isSent: true,
    check: async () => {
      await wait();
      // The time is taken after the wait, at each check: a code entered at 12:00:00 is locked
      // until about 12:01:01. The cast is needed because the radio state is a plain string.
      return answer === 'locked' ? { lockedUntil: new Date(Date.now() + 60_000) } : (answer as CodeAnswer);
    },
    // Answers 'sent' whatever radio button is selected, so a failed resend can't be tried here.
    resend: async () => {
      await wait();
      return 'sent';
    },
  });
  return (
    <>
      <RadioButtons
        title="How the plan takes a code"
        options={answers}
        selected={answer}
        onSelect={setAnswer}
      />
      <AppText>
        We sent a 6-digit code to this address. We check it as soon as you type the last digit.
      </AppText>
      <Card>
        <VerificationCode {...code} channel="email" />
      </Card>
    </>
  );
}

export function PeopleWidgets() {
  return (
    <>
      <Code />
      <SectionHeading title="Who somebody is" />
      <Person />
    </>
  );
}
