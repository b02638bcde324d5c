/*
 * Looks up a film and derives from the answer the addresses for the two ways to play it. Films
 * with a session are asked for through the GraphQL service, the others through the plain one. Both
 * address functions give undefined if the film isn't eligible or the address isn't a web address.
 */
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { FilmKey } from '@/texts/videos';
import { FILMS, videoIdOf } from './films';
import { sundaySky } from './state';

const { getUserSundaySkyVideo, getUserSundaySkyGraphqlVideo } = sundaySky.calls;

/** Finds the member's personal video. */
export function useFilm(film: FilmKey | undefined, from: string) {
  const lang = useLanguage();
  const { coverageBreakdown } = useTexts('appNavigation');
  // Places other than these two give undefined.
  const placement = { 'my coverage breakdown': coverageBreakdown, Claims: 'Claims' }[from];
  const question = film && { lang, uuid: false, videoId: videoIdOf(film, lang) };
  const hasSession = film && FILMS[film].hasSession;
  // Hooks must run on every render, so both lookups are called and the one that doesn't apply gets
  // undefined for a question. For an unknown film, both do.
  const plain = useAnswer(sundaySky, getUserSundaySkyVideo, hasSession ? undefined : question);
  const inSession = useAnswer(
    sundaySky,
    getUserSundaySkyGraphqlVideo,
    hasSession && question ? { ...question, placement } : undefined,
  );
  return hasSession ? inSession : plain;
}

/**
 * Checked before an address is parsed, since new URL throws on text without a scheme.
 */
const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\//.test(address);

type FilmInfo = NonNullable<ReturnType<typeof useFilm>['answer']>;

/** The address of the player's page for this video. Undefined if it isn't available to the member. */
export function playerAddress(info: FilmInfo | null, language: string): string | undefined {
  if (!info || info.eligible === false) return undefined;
  const { endPoint = '', endpointMobile: page = endPoint } = info;
  if (!isWebAddress(page)) return undefined;
  const address = new URL(page);
  // The GraphQL program id wins if there is one; otherwise the plain id is used.
  const { programId, graphqlProgramId = programId, videoId, uniqueId } = info;
  // Existing parameters of the same name are replaced, and empty values are left out. With only a
  // videoId and a language, this adds videoId=7ClaimsEnglish and language=en.
  for (const [name, value] of Object.entries({ programId: graphqlProgramId, videoId, uniqueId, language }))
    if (value) address.searchParams.set(name, value);
  return address.href;
}

/** The address of the video file, which the app plays if the player's page fails. */
export const filmAddress = (info: FilmInfo | null) =>
  info && info.eligible !== false && isWebAddress(info.static) ? info.static : undefined;
