import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useChange } from '@/components/form/useChange';
import { myAccount } from '@/member/account';
import { plainNumber } from '@/member/account/contacts';
import { useAnswer } from '@/module/useAnswer';
import { emailAndMobileVerification } from './state';

const { actions } = myAccount;
const { changeCheckBoxValue } = emailAndMobileVerification.actions;

/** The consent that belongs to each kind of contact: paperless letters or text messages. */
const OPT_INS = { email: 'EOB', mobile: 'SMS' } as const;

/** What the member has agreed to, as the plan knows it. */
export function useStoredOptIn(kind: keyof typeof OPT_INS, words?: Parameters<typeof useChange>[0]) {
  const type = OPT_INS[kind];
  const { state, answer } = useAnswer(myAccount, myAccount.calls.getOptIn, {}, { takesHeld: true });
  const isOn = answer?.data.some(optIn => optIn.type === type && optIn.optIn) ?? false;
  const { change, isSending, problem } = useChange(words);
  return {
    state,
    isOn,
    isSending,
    problem,
    /** Resolves to whether the plan has saved it. */
    save: (value: string, optInInd: boolean) => {
      const contact = kind === 'email' ? { email: value } : { phoneNumber: plainNumber(value) };
      return change({
        request: actions.changeUpdateOptInRequest({ optInInd, type, ...contact }),
        look: actions.actionOptInRequest({}),
        isDone: root =>
          (myAccount.read(root).optInSuccess?.data.some(optIn => optIn.type === type && optIn.optIn) ??
            false) === optInInd,
      });
    },
  };
}

/** The member's choice. It is sent to the plan once the contact is confirmed. */
export function useOptIn(kind: keyof typeof OPT_INS) {
  const dispatch = useDispatch();
  const { state, ...stored } = useStoredOptIn(kind);
  const { isOn } = stored;
  const isWanted = useSelector(emailAndMobileVerification.read).checkBoxValue;

  const want = (wish: boolean) => void dispatch(changeCheckBoxValue(wish));
  const begin = useEffectEvent(() => want(isOn));
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets the box when the plan's value changes
  useEffect(() => begin(), [isOn, state]);

  const save = async (value: string, wish: boolean) => {
    const isDone = await stored.save(value, wish);
    // What was on for an old number has ended with it: then the box follows the plan.
    if (isDone === false && wish !== isOn) want(isOn);
    return isDone;
  };
  return { ...stored, isKnown: state === 'shown', isWanted, want, save };
}
