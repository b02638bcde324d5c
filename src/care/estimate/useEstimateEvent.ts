import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { myCareTeam } from '../state';
import { CARE_LINK } from '../useFindCareEvent';

interface AboutEstimate {
  carepathId?: string;
  estimateName?: string;
}

/** Tells what members press on a page about estimates. Where the link's text isn't given, it is the name in words. */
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
