import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { useToday } from '@/components/calendar/useToday';
import { HomeHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { Boundary } from '@/components/text/Boundary';
import { getPlanPhase } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { safeCall } from '@/session/errorHandler';
import { homeRequests } from './homeRequests';
import { MissingPart } from './MissingPart';

/** A part of a home. Each reads its own data, so that a change in one doesn't render the others again. */
export interface HomeSection {
  section: ComponentType;
  /** If omitted, the part is always shown. */
  shownWhen?: (root: object) => unknown;
  /** Shares a line with the next part, if there is room for two. */
  half?: boolean;
  /** Something that the plan pays for. It is hidden after the plan has ended. */
  isOffer?: boolean;
}

interface HomeScreenProps {
  sections: readonly HomeSection[];
  /** Shown in the header. */
  header?: ReactNode;
  /** Stays visible below the header. */
  top?: ReactNode;
  /** Floats above the bottom edge. */
  floating?: ReactNode;
}

/** If this check fails because of an unexpected answer, the part is shown, so that it can't disappear unnoticed. */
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
        {/* Renders everything again on a new day, because deadlines and calls depend on the date. */}
        <View key={today} style={styles.page}>
          {sections.map(({ section: Section, half }, place) =>
            areShown[place] ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: a section is identified by its position in the list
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
