import {
  Camera,
  type CameraRef,
  Map as MapFrame,
  type MapRef,
  Marker,
} from '@maplibre/maplibre-react-native';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { NEAREST } from './groupMarkers';
import { type Bounds, boundsOf, type Edges, type Position, type Region } from './region';

export interface Pin extends Position {
  key: string;
  face: ReactElement;
  /** What a screen reader says. */
  name: string;
  /** Without it, the pin only marks a place. */
  onPress?: () => void;
  isChosen?: boolean;
}

export interface MapCanvasProps {
  /** The address of the map's style, which also names its data. */
  address: string;
  /** What a screen reader calls the map. */
  label: string;
  /** What the map shows first. It moves there whenever this changes. */
  target?: Region;
  /** How much is covered by other things, in points from each edge. */
  padding: Edges;
  pins: readonly Pin[];
  /** Called when the map has loaded, and after each move. */
  onMove: (view: { bounds: Bounds; zoom: number }) => void;
  /** `device`: it can't draw maps, so trying again won't help. */
  onFail: (because: 'line' | 'device') => void;
}

/** An iPhone puts markers without a `zIndex` above all others, so each has one. */
const CHOSEN = { zIndex: 2 };
const USUAL = { zIndex: 1 };
/** The member's own place must not cover a number that leads to the list. */
const OWN_PLACE = { zIndex: 0 };

/** The map on phones. Its markers handle presses themselves, since what is inside them gets none. */
export function MapCanvas({ address, label, target, padding, pins, onMove, onFail }: MapCanvasProps) {
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const [stands, setStands] = useState(false);
  const first = useRef(target);
  const duration = useReducedMotion() ? 0 : 500;

  // Before the map has loaded, its camera silently ignores commands.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map that stands moves for a new target alone
  useEffect(() => {
    if (!stands || !target || target === first.current) return;
    first.current = undefined;
    camera.current?.fitBounds(boundsOf(target), { padding, duration, easing: 'ease' });
  }, [stands, target]);

  const tellFirstView = async () => {
    setStands(true);
    const view = await map.current?.getViewState();
    if (view) onMove({ bounds: view.bounds, zoom: view.zoom });
  };
  return (
    <MapFrame
      ref={map}
      mapStyle={address}
      aria-label={label}
      compass={false}
      logo={false}
      touchRotate={false}
      touchPitch={false}
      attributionPosition={{ left: 8, bottom: padding.bottom }}
      onDidFinishLoadingStyle={tellFirstView}
      onDidFailLoadingMap={() => onFail('line')}
      onRegionDidChange={({ nativeEvent: { bounds, zoom } }) => {
        if (stands) onMove({ bounds, zoom });
      }}
      style={StyleSheet.absoluteFill}
    >
      <Camera
        ref={camera}
        maxZoom={NEAREST}
        initialViewState={target ? { bounds: boundsOf(target), padding } : undefined}
      />
      {pins.map(({ key, latitude, longitude, face, name, onPress, isChosen }) => (
        <Marker
          key={key}
          lngLat={[longitude, latitude]}
          anchor={onPress ? 'bottom' : 'center'}
          onPress={onPress}
          style={isChosen ? CHOSEN : onPress ? USUAL : OWN_PLACE}
        >
          <View
            accessible
            role={onPress ? 'button' : 'img'}
            aria-label={name}
            aria-selected={isChosen}
            onAccessibilityTap={onPress}
          >
            {face}
          </View>
        </Marker>
      ))}
    </MapFrame>
  );
}
