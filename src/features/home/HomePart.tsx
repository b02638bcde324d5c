import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageShape } from '@/components/page/PageShape';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { homeRequests } from './homeRequests';
import type { PartState } from './parts';

interface HomePartProps {
  state: PartState;
  /** Says what the member can't see while the data is missing. */
  missing: string;
  /** The type of the request that brings the data. */
  request: { type: string };
  children: ReactNode;
}

/** Shows a part of the home, its shape while it first loads, or one line that says what is missing. */
export function HomePart({ state, missing, request, children }: HomePartProps) {
  const { dispatch, getState } = useStore<object>();
  const { tryAgain } = useTexts('general');
  if (state === 'loading') return <PageShape cards={1} />;
  if (state !== 'failed') return children;

  const retry = () => {
    const again = homeRequests(getState()).find(({ type }) => type === request.type);
    if (again) dispatch(again);
  };
  return (
    <View role="status" style={styles.line}>
      <AppText variant="note" style={styles.text}>
        {missing}
      </AppText>
      <AppButton kind="smallLink" title={tryAgain} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  text: { flexShrink: 1 },
});
