import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useOnReturn } from '@/navigation/useOnReturn';
import { readForms } from '@/session/keptForms';
import { MessageBanner } from '../feedback/MessageBanner';
import { type KeptText, planOf } from './formMemory';

/** The page where the member has left a text about this plan, which they haven't sent. */
async function findPage(root: object) {
  const forms = (await readForms(root)) ?? [];
  const ofPlan = forms.filter(({ name }) => name.startsWith(planOf(root)));
  return (ofPlan.at(-1)?.form as KeptText | undefined)?.page;
}

/** After the sign-in, leads members back to what they were writing when their last session ended. */
export function WordsLeft() {
  const { getState } = useStore<object>();
  const texts = useTexts('general');
  const [page, setPage] = useState<KeptText['page']>();
  const look = useEffectEvent(() => void findPage(getState()).then(setPage));
  useEffect(() => look(), []);
  // They may have sent it by now.
  useOnReturn(() => page && look());
  if (!page) return null;
  const open = () => NavigationService.open<string>(page.name, page.params);
  return (
    <MessageBanner link={{ title: texts.keepWriting, onPress: open }} onClose={() => setPage(undefined)}>
      {texts.wordsLeft}
    </MessageBanner>
  );
}
