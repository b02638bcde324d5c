/*
 * Resolves the link's screen name to a known film, looks up the member's data about it and plays
 * it in the first way that hasn't failed: the player's web page or the video file inside the app.
 * Addresses that fail are collected in state, which moves the choice on to the next one. When none
 * is left, a message takes the place of the video. The transcript and the link to the other film
 * about costs stand outside the loading state, so they don't depend on how the lookup goes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { FilmRoom } from '@/components/video/FilmRoom';
import { VideoFrame } from '@/components/video/VideoFrame';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { textColumn } from '@/themes/metrics';
import { FilmInWords } from './FilmInWords';
import { type FilmLink, filmNamed, otherCoverageFilm } from './films';
import { OtherCoverageFilm } from './OtherCoverageFilm';
import { EmptyStage, Player } from './Player';
import { playInstead } from './playInstead';
import { SSKYVideoUnavailable } from './SSKYVideoUnavailable';
import { filmAddress, playerAddress, useFilm } from './useFilm';
import { useFilmEvents } from './useFilmEvents';

/** A personal video, with its transcript below. */
export default function DedicatedVideo({ screen, cta_location: from, showWebView = true }: FilmLink) {
  // Undefined for an unknown name. The lookup then gets no question, and the state is forced to
  // 'shown' below, so that the message appears instead of an endless wait.
  const film = filmNamed(screen);
  const titles = useTexts('appNavigation');
  const title = titles[film === 'claims' ? 'claimsVideo' : (film ?? 'coverage3')];
  const { state, answer, retry } = useFilm(film, from);
  const language = useLanguage();
  const { countStart, countMessage, countInApp, countSwitch } = useFilmEvents(film, from, title);
  // Trying again only empties this list: the choice starts over with the preferred way, using the
  // answer that is already there.
  const [failed, setFailed] = useState<readonly string[]>([]);
  // Bound to one address in advance, so that a late report still names the way that failed. The
  // updater form keeps failures that were added since the last render.
  const fail = (address: string) => () => setFailed(others => [...others, address]);
  /** The first way to play the video that hasn't failed yet, starting with the preferred one. */
  const page = playerAddress(answer, language);
  const file = filmAddress(answer);
  // With a page P and a file F, the member gets P first, F once P is in the list, and undefined
  // once both are. A way without an address is dropped at once.
  const [address] = (showWebView ? [page, file] : [file, page]).filter(way => way && !failed.includes(way));
  const other = otherCoverageFilm(film);
  return (
    <>
      <AppHeader text={title} />
      <Screen wide>
        <View style={styles.film}>
          <PageState state={film ? state : 'shown'} shape={<EmptyStage />} onRetry={retry}>
            {!address ? (
              <View style={[styles.film, styles.words]}>
                <SSKYVideoUnavailable
                  others={answer?.otherEligibleVideos}
                  onRetry={failed.length ? () => setFailed([]) : undefined}
                />
              </View>
            ) : address === file ? (
              <FilmRoom>
                <VideoFrame
                  address={address}
                  title={title}
                  onEvent={event => {
                    // Counting comes first; a failure then takes the file out of the choice, which
                    // moves on to the page if that is still untried.
                    countInApp(event);
                    if (event.kind === 'failed') fail(address)();
                  }}
                />
              </FilmRoom>
            ) : (
              <Player
                address={address}
                title={title}
                session={answer?.videoSession}
                onStart={countStart}
                onMessage={countMessage}
                onSilence={fail(address)}
              />
            )}
          </PageState>
          {other ? (
            <OtherCoverageFilm
              film={other}
              onPress={() => {
                countSwitch(other);
                playInstead(other, from);
              }}
            />
          ) : null}
        </View>
        {film ? (
          <View style={styles.words}>
            <FilmInWords film={film} />
          </View>
        ) : null}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  film: { gap: 15 },
  words: { width: '100%', maxWidth: textColumn, alignSelf: 'center' },
});
