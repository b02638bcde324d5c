import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { FilmInWords } from './FilmInWords';
import { type FilmLink, filmNamed, otherCoverageFilm } from './films';
import { OtherCoverageFilm } from './OtherCoverageFilm';
import { EmptyStage, Player } from './Player';
import { playInstead } from './playInstead';
import { SSKYVideoUnavailable } from './SSKYVideoUnavailable';
import { playerAddress, useFilm } from './useFilm';
import { useFilmEvents } from './useFilmEvents';

/** A film that was made for this member, and beside it what it tells. */
export default function DedicatedVideo({ screen, cta_location: from }: FilmLink) {
  const film = filmNamed(screen);
  const titles = useTexts('appNavigation');
  const title = titles[film === 'claims' ? 'claimsVideo' : (film ?? 'coverage3')];
  const { state, answer, retry } = useFilm(film, from);
  const address = playerAddress(answer, useLanguage());
  const [isSilent, setSilent] = useState(false);
  const { countStart, countMessage, countSwitch } = useFilmEvents(film, from, title);
  const other = otherCoverageFilm(film);
  return (
    <>
      <AppHeader text={title} />
      <Screen wide>
        <Columns>
          <View style={styles.film}>
            <PageState state={film ? state : 'shown'} shape={<EmptyStage />} onRetry={retry}>
              {address && !isSilent ? (
                <Player
                  address={address}
                  title={title}
                  session={answer?.videoSession}
                  onStart={countStart}
                  onMessage={countMessage}
                  onSilence={() => setSilent(true)}
                />
              ) : (
                <SSKYVideoUnavailable
                  others={answer?.otherEligibleVideos}
                  onRetry={isSilent ? () => setSilent(false) : undefined}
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
          {film ? <FilmInWords film={film} /> : null}
        </Columns>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ film: { gap: 15 } });
