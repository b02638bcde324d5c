import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useOnReturn } from '@/navigation/useOnReturn';
import { readForms } from '@/session/keptForms';
import { MessageBanner } from '../feedback/MessageBanner';
import { type FormPage, planOf } from './formMemory';

/** The latest form about this plan that the member hasn't sent. */
async function findForm(root: object) {
  const forms = (await readForms(root)) ?? [];
  const left = forms.map(({ form }) => form as Partial<FormPage> | null);
  return left.findLast(form => form?.page && form.plan === planOf(root)) ?? undefined;
}

/** After the sign-in, leads members back to what they were writing or paying when their last session ended. */
export function WordsLeft() {
  const { getState } = useStore<object>();
  const texts = useTexts('general');
  const [left, setLeft] = useState<Partial<FormPage>>();
  const look = useEffectEvent(() => void findForm(getState()).then(setLeft));
  useEffect(() => look(), []);
  // They may have sent it by now.
  useOnReturn(() => left && look());
  if (!left?.page) return null;
  const { name, params } = left.page;
  const title = left.isPayment ? texts.keepPaying : texts.keepWriting;
  return (
    <MessageBanner
      link={{ title, onPress: () => NavigationService.open<string>(name, params) }}
      onClose={() => setLeft(undefined)}
    >
      {left.isPayment ? texts.paymentLeft : texts.wordsLeft}
    </MessageBanner>
  );
}
