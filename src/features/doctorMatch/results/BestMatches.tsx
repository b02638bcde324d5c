/*
 * Shows the short list of best matches that search.best asks for. Doctors without a name are
 * dropped before they are counted, so the title and the list agree. Around the list come the
 * wishes, a partner banner if specialists are among the results, and a button for all matches if
 * the answer's flag allows it. Once the answer is shown, the member may be asked for feedback.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { SPECIALISTS } from '@/care/kinds/codes';
import { careCenterFor } from '@/care/partner/careCenterFor';
import { PartnerBanner } from '@/care/partner/PartnerBanner';
import { nameOf } from '@/care/select/nameOf';
import { AppButton } from '@/components/buttons/AppButton';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { matchCalls, pdm } from '../state';
import { useIsOlder } from '../useIsOlder';
import { AskedFor } from './AskedFor';
import { MatchList } from './MatchList';
import type { MatchSearch } from './useMatchSearch';

interface BestMatchesProps extends Pick<ComponentProps<typeof MatchList>, 'onSaved'> {
  search: MatchSearch;
  onEdit: () => void;
  onAll: () => void;
}

/** The few doctors who suit the member best. */
export function BestMatches({ search, onEdit, onAll, onSaved }: BestMatchesProps) {
  const texts = useTexts('doctorMatch');
  const isOlder = useIsOlder();
  const { state, answer, retry } = useAnswer(pdm, matchCalls.getMatchResults, search.best);
  const doctors = (answer?.providerList ?? []).filter(nameOf);
  const isByVideo = useSelector((root: object) => pdm.read(root).isVCO);
  const careCenter = useSelector((root: object) => careCenterFor(root, SPECIALISTS));
  // Judged by the doctors found, not by the kind asked for: the banner needs both a care center
  // and at least one specialist in the list.
  const hasSpecialists = doctors.some(({ categoryCode }) => categoryCode === SPECIALISTS);
  const askForFeedback = useFeedbackQuestion('doctorMatchResults');
  // An effect event reads the latest isOlder and askForFeedback without making them dependencies.
  // The effect therefore follows changes of state alone, and another render with the same state
  // doesn't ask again.
  const tellOfMatches = useEffectEvent(() => {
    if (state === 'shown' && !isOlder) askForFeedback();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: sends the event once there are matches
  useEffect(() => tellOfMatches(), [state]);
  return (
    <PageState
      state={listState(state, answer?.providerList, doctors)}
      onRetry={retry}
      title={texts.noneTitle}
      message={isByVideo ? texts.noneByVideo : texts.noneMessage}
      action={{ title: texts.editPreferences, onPress: onEdit }}
    >
      <AppText variant="title">
        {doctors.length === 1 ? texts.oneBestTitle : fill(texts.bestTitle, { count: doctors.length })}
      </AppText>
      <AskedFor onEdit={onEdit} />
      {careCenter && hasSpecialists ? <PartnerBanner careCenter={careCenter} isOlder={isOlder} /> : null}
      <MatchList doctors={doctors} onSaved={onSaved} />
      {answer?.seeAllMatchesFlag === true ? (
        <AppButton kind="outlined" title={texts.seeAllMatches} onPress={onAll} />
      ) : null}
    </PageState>
  );
}
