/*
 * Draws the map in browsers with `maplibre-gl`. `MapCanvas` opens one map when it mounts and
 * removes it when it unmounts. Once the style has loaded, the map goes into state, which lets the
 * pins be drawn into it through a portal, and the first view is reported. From then on each
 * finished move reports its view, and a new target moves the same map.
 */
import { Map as GlMap } from 'maplibre-gl';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, View } from 'react-native';
import { NEAREST } from './groupMarkers';
import type { MapCanvasProps, Pin } from './MapCanvas';
import './mapLook';
import { boundsOf } from './region';
import { useMapWords } from './useMapWords';

/** The member's own place can't be pressed, and must not cover a number that leads to the list. */
const belowAll = { zIndex: 0, pointerEvents: 'none' } as const;

/** Keeps a pin above its place while the map moves. */
function PlacedPin({ map, pin }: { map: GlMap; pin: Pin }) {
  const box = useRef<HTMLDivElement>(null);
  const { latitude, longitude, face, name, onPress, isChosen } = pin;
  // A pin that can be pressed stands with the middle of its lower edge on the place; any other is
  // centred on it. The percentages refer to the pin's own size, so no measuring is needed.
  const onTop = onPress ? 'translate(-50%, -100%)' : 'translate(-50%, -50%)';
  // A layout effect, so the pin is in position before the browser paints; otherwise it could flash
  // in the corner.
  useLayoutEffect(() => {
    const place = () => {
      const { x, y } = map.project([longitude, latitude]);
      if (box.current) box.current.style.transform = `translate(${x}px, ${y}px) ${onTop}`;
    };
    // The map reports only movement, so a pin on a map at rest has to be placed once by hand.
    place();
    map.on('move', place);
    return () => {
      map.off('move', place);
    };
  }, [map, latitude, longitude, onTop]);

  /** The keyboard also reaches markers outside the visible part. */
  const bringIntoView = () => {
    if (!map.getBounds().contains([longitude, latitude])) map.panTo([longitude, latitude]);
  };
  return (
    <div ref={box} className="map-pin" style={onPress ? { zIndex: isChosen ? 2 : 1 } : belowAll}>
      {onPress ? (
        <Pressable
          role="button"
          aria-label={name}
          {...{ 'aria-current': isChosen || undefined }}
          onPress={onPress}
          onFocus={bringIntoView}
        >
          {face}
        </Pressable>
      ) : (
        <View role="img" aria-label={name}>
          {face}
        </View>
      )}
    </div>
  );
}

/** The map in browsers. */
export function MapCanvas({ address, label, target, padding, pins, onMove, onFail }: MapCanvasProps) {
  const words = useMapWords();
  const frame = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLSpanElement>(null);
  const [map, setMap] = useState<GlMap>();
  const fitting = { padding, maxZoom: NEAREST };

  // As an effect event it reads the current props, while the effect that calls it still runs only
  // on mounting. It gives back nothing when the map can't be made, and that effect then stops.
  const open = useEffectEvent((container: HTMLElement) => {
    try {
      const opened = new GlMap({
        container,
        bounds: target && boundsOf(target),
        fitBoundsOptions: fitting,
        maxZoom: NEAREST,
        attributionControl: { compact: false },
        dragRotate: false,
        touchPitch: false,
        locale: { 'Map.Title': label },
      });
      // Browsers draw text themselves, so they needn't load the fonts that phones use.
      opened.setStyle(address, { transformStyle: (_before, { glyphs: _letters, ...style }) => style });
      return opened;
    } catch {
      // Browsers without WebGL can't draw maps.
      onFail('device');
    }
  });
  const tellView = useEffectEvent((shown: GlMap) => {
    // Flattens the two corners: [[-75.5, 39.5], [-74.5, 40.5]] becomes [-75.5, 39.5, -74.5, 40.5].
    const [[west, south], [east, north]] = shown.getBounds().toArray();
    onMove({ bounds: [west, south, east, north], zoom: shown.getZoom() });
  });
  const fail = useEffectEvent(onFail);

  useEffect(() => {
    const opened = frame.current ? open(frame.current) : undefined;
    if (!opened) return;
    opened.touchZoomRotate.disableRotation();
    opened.keyboard.disableRotation();
    // Moves are listened to only from here on, so no view is reported before the first one.
    opened.once('style.load', () => {
      setMap(opened);
      tellView(opened);
      opened.on('moveend', () => tellView(opened));
    });
    opened.on('error', () => fail('line'));
    return () => opened.remove();
  }, []);

  // Runs for a new target and also when `map` is first set, so a target that arrived while the
  // style was loading is still reached.
  const move = useEffectEvent(() => {
    if (map && target) map.fitBounds(boundsOf(target), { ...fitting, linear: true, duration: 500 });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map moves for a new target alone
  useEffect(move, [map, target]);

  // The button lets keyboard users pass over the pins. The last `span` can be focused by code but
  // is no stop for the Tab key.
  return (
    <>
      <button type="button" className="map-skip" onClick={() => end.current?.focus()}>
        {words.skip}
      </button>
      <div ref={frame} className="map-frame" style={{ '--covered': `${padding.bottom}px` } as object} />
      {map
        ? createPortal(
            pins.map(pin => <PlacedPin key={pin.key} map={map} pin={pin} />),
            map.getCanvasContainer(),
          )
        : null}
      <span ref={end} tabIndex={-1} />
    </>
  );
}
