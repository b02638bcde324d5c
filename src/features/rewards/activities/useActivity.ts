import { useSelector } from 'react-redux';
import { eventWords } from '@/links/usageEvent';
import { useLinkOut } from '@/links/useLinkOut';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { CarePlanTask } from '@/services/member/carePlan';
import { textByKey } from '@/texts/textByKey';
import { partnerOf } from '../partners';
import { useIsOlder } from '../useIsOlder';
import { useRewardsLink } from '../useRewardsLink';

const event = (subSubCapability: string) => ({
  capability: 'REWARDS',
  subCapability: 'MY_HEALTHY_ACTIVITIES',
  subSubCapability,
});

/** The action for an activity's button, which also logs the press. */
export function useActivity() {
  const texts = useTexts('rewards');
  const platform = useSelector(getCurrentSelectedContract)?.app;
  const trackPress = useTrackPress();
  const { goToPage, terms } = useLinkOut('list');
  const openLink = useRewardsLink();

  const isOlder = useIsOlder();

  const tellOlder = ({ taskId, triggerId, taskHeader, data }: CarePlanTask) => {
    if (taskId && triggerId && taskHeader && data?.buttonLabel)
      trackPress(event([triggerId, taskId, eventWords(taskHeader), eventWords(data.buttonLabel)].join('_')));
  };
  const tell = ({ taskId, triggerId, medcHeader, medcButtonLabel }: CarePlanTask) => {
    if (!taskId || !triggerId || !medcHeader || !medcButtonLabel) return;
    const own = textByKey(texts, `${taskId}_${triggerId}`);
    const token = [taskId, triggerId, eventWords(medcHeader), eventWords(medcButtonLabel)].join('_');
    trackPress(event(own || token), medcButtonLabel, { link_type: 'medc button', medc_platform: platform });
  };
  return {
    openLink,
    /** Terms that some links require first. The page must render them. */
    terms,
    press(task: CarePlanTask) {
      const link = task.data?.link ?? '';
      (isOlder ? tellOlder : tell)(task);
      if (partnerOf(link, texts, isOlder)) openLink(link);
      else goToPage({ on: 'task', task, home: 'list' });
    },
    tellToggle: (isOpen: boolean) => trackPress(event(isOpen ? 'VIEW_DETAILS' : 'HIDE_DETAILS')),
  };
}
