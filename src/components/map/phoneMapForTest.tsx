import type { MapProps, MapRef, MarkerProps } from '@maplibre/maplibre-react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Pressable, View } from 'react-native';
import { NEAREST } from './groupMarkers';

interface PhoneMapProps extends Pick<MapProps, 'children' | 'aria-label' | 'mapStyle'> {
  onDidFinishLoadingStyle: () => void;
  onDidFailLoadingMap: () => void;
  ref?: Ref<Pick<MapRef, 'getViewState'>>;
}

/** Stands at once where it has a style, so near that only what shares an address shares a marker. */
function PhoneMap({ mapStyle, ref, ...props }: PhoneMapProps) {
  useImperativeHandle(ref, () => ({
    getViewState: async () => ({ center: [0, 0], zoom: NEAREST, bearing: 0, pitch: 0, bounds: [0, 0, 1, 1] }),
  }));
  const answer = useEffectEvent(mapStyle ? props.onDidFinishLoadingStyle : props.onDidFailLoadingMap);
  useEffect(() => {
    answer();
  }, []);
  return <View aria-label={props['aria-label']}>{props.children}</View>;
}

export { PhoneMap as Map };

export const Camera = () => null;

export const Marker = ({ children, onPress }: Pick<MarkerProps, 'children'> & { onPress?: () => void }) => (
  <Pressable accessible={false} onPress={onPress}>
    {children}
  </Pressable>
);
