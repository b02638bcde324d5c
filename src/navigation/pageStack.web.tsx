import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
>;

/** A covered page keeps its state, but is hidden from sight and from screen readers. */
function Page({ isOnTop, draw }: { isOnTop: boolean; draw: () => ReactElement }) {
  return (
    <View aria-hidden={!isOnTop} style={[StyleSheet.absoluteFill, isOnTop ? null : styles.covered]}>
      {draw()}
    </View>
  );
}

/**
 * All that a browser needs of a stack whose pages draw their own headers. The phones' version would load
 * headers, animations and long lists before the first screen.
 */
function PageStack(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, place) => {
        const page = descriptors[key];
        return page ? <Page key={key} isOnTop={place === state.index} draw={page.render} /> : null;
      })}
    </View>,
  );
}

export const createPageStack = createNavigatorFactory(PageStack);

const styles = StyleSheet.create({ stack: { flex: 1 }, covered: { display: 'none' } });
