import { useSelector } from 'react-redux';
import { getMemberUUID } from '@/features/benefits/selectors';
import { benefits } from '@/features/benefits/state';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { urlConfig } from '@/services/urlConfig';
import { areFilmsHidden } from '../../selectors';

export interface WelcomeVideo {
  /** Nothing while it is looked for. */
  address?: string;
  /** It can't be played: the introduction takes its place. */
  giveUp: () => void;
}

/** The film that was made for this member. Nothing where the plan shows them none, or it didn't come. */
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
