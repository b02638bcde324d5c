import { AppButton } from '@/components/buttons/AppButton';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { FilmKey } from '@/texts/videos';
import { filmOfId, videoIdOf } from './films';
import { sundaySky } from './state';

const CONTENT = { doctype: 'jsonObjectPzn', contentPath: 'commercial/sundaysky' };

interface OtherCoverageFilmProps {
  film: FilmKey;
  onPress: () => void;
}

/** Leads from one film about costs to the other, where the plan's editors offer it. */
export function OtherCoverageFilm({ film, onPress }: OtherCoverageFilmProps) {
  const lang = useLanguage();
  const { answer } = useAnswer(sundaySky, sundaySky.calls.getUbypPZNContentReq, CONTENT);
  const { answer: info } = useAnswer(sundaySky, sundaySky.calls.getUserSundaySkyVideoOne, {
    lang,
    uuid: false,
    videoId: videoIdOf(film, lang),
  });
  const offer = answer?.data?.find(({ id = '', visible }) => visible && filmOfId(id) === film);
  // Nobody is led to a film that they can't have.
  return offer?.name && info && info.eligible !== false ? (
    <AppButton kind="outlined" title={offer.name} onPress={onPress} />
  ) : null;
}
