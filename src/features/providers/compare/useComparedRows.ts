import { useSelector } from 'react-redux';
import { visitsOf } from '@/care/provider/marks';
import { isAllDay } from '@/care/provider/openStatus';
import { averageOf } from '@/care/reviews/averageOf';
import { useReviews } from '@/care/search/useReviews';
import { isFavorite, numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { ComparedLines } from './ComparedValues';
import type { Column } from './useComparison';

/** Shortens "8:30 AM" to "8:30a", because columns are narrow. */
const short = (time: string) =>
  time.replace(':00', '').replace(/\s*([ap])\.?\s?m\.?$/i, (_half, letter: string) => letter.toLowerCase());

interface Row {
  title: string;
  linesOf: (column: Column) => ComparedLines;
  /** Only applies to some kinds of providers. The row is hidden if none of the compared ones has a value. */
  isOfSome?: boolean;
}

/** For providers who only see patients by video, the office doesn't matter. */
const isOnlyByVideo = ({ details }: Column) => visitsOf(details) === 'video';

/** The rows of the comparison, one for each fact. */
export function useComparedRows(columns: readonly Column[]): Row[] {
  const texts = useTexts('providerSearch');
  const { man, woman } = useTexts('doctorMatch');
  const visits = useTexts('careTeam');
  const reviewOf = useReviews(columns.map(({ provider }) => provider));
  const changed = useSelector((root: object) => myCareTeam.read(root).favoriteProviderFlagArray);

  const away = (distance: unknown) => {
    const miles = numberOf(distance);
    // One decimal place, as on the cards: "1 mi" would be misleading if another provider is 0.2 miles away.
    return miles === null ? undefined : `${miles.toFixed(1)} ${texts.distanceDesc2}`;
  };
  const rating = ({ provider }: Column) => {
    const score = averageOf(reviewOf(provider));
    return score ? fill(texts.rated, { score: score.toFixed(1) }) : texts.noReviews;
  };
  const visitTexts = {
    office: visits.bhCompareInPersonOffice,
    officeAndVideo: visits.bhCompareInPersonVirtual,
    video: visits.bhVisitOption3VCO,
  };
  const genders = new Map([
    ['M', man],
    ['F', woman],
  ]);
  const rows: Row[] = [
    { title: texts.compareRating, linesOf: column => [rating(column)] },
    { title: texts.compareSpecialty, linesOf: ({ details }) => [details.primarySpecialty] },
    { title: texts.comparePatients, linesOf: ({ details }) => [details.acceptingNewPatients] },
    {
      title: texts.compareTeam,
      linesOf: ({ details }) => [details.isCurrentPCP || isFavorite(details, changed) ? texts.yes : texts.no],
    },
    {
      title: texts.compareVisits,
      linesOf: ({ details }) => [details.firstName && visitTexts[visitsOf(details)]],
      isOfSome: true,
    },
    {
      title: texts.compareAddress,
      linesOf: column =>
        isOnlyByVideo(column)
          ? [texts.noOffice]
          : [column.details.addressLine1, column.details.city, away(column.details.distance)],
    },
    {
      title: texts.hours,
      linesOf: column =>
        isOnlyByVideo(column)
          ? [texts.noOffice]
          : column.details.officeHours?.map(
              ({ dayOfWeek = '', beginHour = '', endHour = '' }) =>
                `${dayOfWeek.slice(0, 3)} ${isAllDay(beginHour, endHour) ? texts.open24Hours : `${short(beginHour)}–${short(endHour)}`}`,
            ),
    },
    { title: texts.gender, linesOf: ({ details }) => [genders.get(details.gender ?? '')], isOfSome: true },
    { title: texts.speaks, linesOf: ({ details }) => details.languageCodes },
    { title: texts.staffSpeaks, linesOf: ({ details }) => details.staffLanguageCodes, isOfSome: true },
    {
      title: texts.level1,
      linesOf: ({ details: { providerL1Indicator: is } }) => [is && (is === 'Y' ? texts.yes : texts.no)],
      isOfSome: true,
    },
  ];
  return rows.filter(
    ({ linesOf, isOfSome }) => !isOfSome || columns.some(column => linesOf(column)?.some(Boolean)),
  );
}
