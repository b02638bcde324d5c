import { AppButton } from '@/components/buttons/AppButton';
import { useAnswer } from '@/module/useAnswer';
import type { FilmKey } from '@/texts/videos';
import { filmOfId } from './films';
import { sundaySky } from './state';

const CONTENT = { doctype: 'jsonObjectPzn', contentPath: 'commercial/sundaysky' };

interface OtherCoverageFilmProps {
  film: FilmKey;
  onPress: () => void;
}

/** Leads from one film about costs to the other, where the plan's editors offer it. */
export function OtherCoverageFilm({ film, onPress }: OtherCoverageFilmProps) {
  const { answer } = useAnswer(sundaySky, sundaySky.calls.getUbypPZNContentReq, CONTENT);
  const offer = answer?.data?.find(({ id = '', visible }) => visible && filmOfId(id) === film);
  return offer?.name ? <AppButton kind="outlined" title={offer.name} onPress={onPress} /> : null;
}
