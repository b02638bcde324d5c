import { useSelector } from 'react-redux';
import { getMemberUUID } from '@/features/benefits/selectors';
import { benefits } from '@/features/benefits/state';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { urlConfig } from '@/services/urlConfig';
import { areFilmsHidden } from '../../selectors';

export interface WelcomeVideo {
  /** Undefined while loading. */
  address?: string;
  /** Called if the video can't be played, to show the introduction instead. */
  giveUp: () => void;
}

/** The member's personal video. Undefined if the plan doesn't show one, or if it couldn't be loaded. */
export function useWelcomeVideo(): WelcomeVideo | undefined {
  const isHidden = useSelector(areFilmsHidden);
  const [isGivenUp, setGivenUp] = useKeptState('video given up', false);
  const { state } = useAnswer(benefits, benefits.calls.getUserSundaySkyVideoUUID, isHidden ? undefined : {}, {
    takesHeld: true,
  });
  const uuid = useSelector(getMemberUUID);
  if (isHidden || isGivenUp || (state !== 'loading' && !uuid)) return undefined;
  return {
    address: uuid && `${urlConfig.sundaySkyUrl}/${encodeURIComponent(uuid)}.mp4`,
    giveUp: () => setGivenUp(true),
  };
}
