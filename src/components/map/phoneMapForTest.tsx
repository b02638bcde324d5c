import type { CameraRef, MapProps, MapRef, MarkerProps } from '@maplibre/maplibre-react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NEAREST } from './groupMarkers';

interface PhoneMapProps extends Pick<MapProps, 'children' | 'aria-label' | 'mapStyle'> {
  onDidFinishLoadingStyle: () => void;
  onDidFailLoadingMap: () => void;
  ref?: Ref<Pick<MapRef, 'getViewState'>>;
}

let stands = false;

/** Loads soon if it has a style, and is zoomed in so far that only markers at the same address are joined. */
function PhoneMap({ mapStyle, ref, ...props }: PhoneMapProps) {
  useImperativeHandle(ref, () => ({
    getViewState: async () => ({ center: [0, 0], zoom: NEAREST, bearing: 0, pitch: 0, bounds: [0, 0, 1, 1] }),
  }));
  const answer = useEffectEvent(mapStyle ? props.onDidFinishLoadingStyle : props.onDidFailLoadingMap);
  useEffect(() => {
    stands = false;
    const timer = setTimeout(() => {
      stands = true;
      answer();
    });
    return () => clearTimeout(timer);
  }, []);
  return <View aria-label={props['aria-label']}>{props.children}</View>;
}

export { PhoneMap as Map };

/** Where the camera was told to move. As on a phone, it ignores commands before the map has loaded. */
export const moves: unknown[] = [];

export function Camera({ ref }: { ref?: Ref<Pick<CameraRef, 'fitBounds'>> }) {
  useImperativeHandle(ref, () => ({ fitBounds: bounds => stands && moves.push(bounds) }));
  return null;
}

type PhoneMarkerProps = Pick<MarkerProps, 'children' | 'lngLat' | 'style'> & { onPress?: () => void };

/** As on an iPhone, a marker without a `zIndex` is drawn higher the farther south it is. */
export function Marker({ children, onPress, lngLat: [, latitude], style }: PhoneMarkerProps) {
  const { zIndex = 90 - latitude } = StyleSheet.flatten(style) ?? {};
  return (
    <Pressable accessible={false} onPress={onPress} style={{ zIndex }}>
      {children}
    </Pressable>
  );
}
