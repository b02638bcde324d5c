import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { useToday } from '@/components/calendar/useToday';
import { HomeHeader } from '@/components/page/AppHeader';
import { Boundary } from '@/components/page/Boundary';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { getPlanPhase } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { safeCall } from '@/session/errorHandler';
import { homeRequests } from './homeRequests';
import { MissingPart } from './MissingPart';

/** One part of a home. It reads its own data, so that news for one part leaves the others alone. */
export interface HomeSection {
  section: ComponentType;
  /** Always, when left out. */
  shownWhen?: (root: object) => unknown;
  /** Shares a line with its neighbour where there is room for two. */
  half?: boolean;
  /** Something to do or to have that the plan pays for. A plan that has ended offers nothing. */
  isOffer?: boolean;
}

interface HomeScreenProps {
  sections: readonly HomeSection[];
  /** Stands in the header. */
  header?: ReactNode;
  /** Stays under the header. */
  top?: ReactNode;
  /** Stays over the lower edge. */
  floating?: ReactNode;
}

/** An answer that nobody expected must not hide a part without a word. */
const isShown = ({ shownWhen, isOffer }: HomeSection, root: object) =>
  !(isOffer && getPlanPhase(root) === 'ended') &&
  safeCall(() => !shownWhen || Boolean(shownWhen(root)), 'Whether the home shows a part', true);

function FailedPart({ onRetry }: { onRetry: () => void }) {
  const { dispatch, getState } = useStore<object>();
  const { partMissing } = useTexts('general');
  const { layout } = useModule();
  const askAnew = async () => {
    await Promise.all(homeRequests(getState(), layout).map(request => dispatch(request)));
    onRetry();
  };
  return <MissingPart missing={partMissing} onRetry={askAnew} />;
}

export function HomeScreen({ sections, header, top, floating }: HomeScreenProps) {
  const isWide = useIsWide();
  const today = useToday();
  const areShown = useSelector(
    (root: object) => sections.map(section => isShown(section, root)),
    shallowEqual,
  );
  return (
    <>
      <HomeHeader>{header}</HomeHeader>
      {top}
      <Screen wide tellsPlan floating={floating}>
        {/* Deadlines and calls belong to their day. */}
        <View key={today} style={styles.page}>
          {sections.map(({ section: Section, half }, place) =>
            areShown[place] ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: a section is its place in the list
              <View key={place} style={half && isWide ? styles.half : styles.whole}>
                <Boundary
                  where={`part ${place} of the home`}
                  fallback={draw => <FailedPart onRetry={draw} />}
                >
                  <Section />
                </Boundary>
              </View>
            ) : null,
          )}
        </View>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 15,
    rowGap: 20,
  },
  whole: { width: '100%' },
  half: { flexGrow: 1, flexBasis: '45%' },
});
