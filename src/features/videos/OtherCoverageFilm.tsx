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

/** A link from one video about costs to the other, if the editors offer it. */
export function OtherCoverageFilm({ film, onPress }: OtherCoverageFilmProps) {
  const lang = useLanguage();
  const { answer } = useAnswer(sundaySky, sundaySky.calls.getUbypPZNContentReq, CONTENT);
  const { answer: info } = useAnswer(sundaySky, sundaySky.calls.getUserSundaySkyVideoOne, {
    lang,
    uuid: false,
    videoId: videoIdOf(film, lang),
  });
  const offer = answer?.data?.find(({ id = '', visible }) => visible && filmOfId(id) === film);
  // Hidden if the video isn't available to the member.
  return offer?.name && info && info.eligible !== false ? (
    <AppButton kind="outlined" title={offer.name} onPress={onPress} />
  ) : null;
}
