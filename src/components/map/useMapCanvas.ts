import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { noteReach } from '@/services/reach';
import { useAskAgain } from '../page/useAskAgain';
import type { MapCanvasProps } from './MapCanvas';

const PATIENCE = 20_000;

/** Loads the map's code when a map first opens. Without its code, its data or WebGL, there is no map. */
export function useMapCanvas() {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [Canvas, setCanvas] = useState<ComponentType<MapCanvasProps>>();
  const isLoading = state === 'loading';

  const fail: MapCanvasProps['onFail'] = because => {
    // A map that has loaded stays, even if a part of it fails later.
    if (!isLoading) return;
    // Map data doesn't come through the service client, so its lost connections are reported here.
    if (because === 'line') noteReach('NETWORK_ERROR');
    setState('failed');
  };
  const giveUp = useEffectEvent(() => fail('line'));
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    import('./MapCanvas').then(
      ({ MapCanvas }) => setCanvas(() => MapCanvas),
      () => giveUp(),
    );
    return () => clearTimeout(timer);
  }, [isLoading]);

  const retry = () => setState('loading');
  useAskAgain(state, retry);
  return {
    state,
    Canvas: state === 'failed' ? undefined : Canvas,
    setReady: () => setState(now => (now === 'loading' ? 'ready' : now)),
    fail,
    retry,
  };
}
