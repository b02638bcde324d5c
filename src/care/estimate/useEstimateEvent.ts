import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { myCareTeam } from '../state';
import { CARE_LINK } from '../useFindCareEvent';

interface AboutEstimate {
  carepathId?: string;
  estimateName?: string;
}

/** Reports what members press on pages about estimates. The link's text defaults to the event's name with spaces. */
export function useEstimateEvent(page: string, spelling: Readonly<Record<string, string>> = CARE_LINK) {
  const trackPress = useTrackPress(myCareTeam.actions.postEventRequest);
  const language = useLanguage();
  return (name: string, about?: AboutEstimate, text = name.replaceAll('_', ' ')) =>
    trackPress(
      {
        capability: 'FIND_CARE',
        subCapability: page,
        subSubCapability: name,
        language,
        ...(about && { additionalAttributes: about }),
      },
      text,
      spelling,
    );
}
