import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { urlConfig } from '@/services/urlConfig';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { Bubbles } from '../buttons/Bubbles';
import { IconButton } from '../buttons/IconButton';
import type { MapMarker, Size } from './groupMarkers';
import { MapNotice } from './MapNotice';
import {
  type Bounds,
  type Position,
  positionOf,
  type Region,
  regionAround,
  regionWithin,
  type SentPosition,
} from './region';
import { useMapCanvas } from './useMapCanvas';
import { useMapWords } from './useMapWords';
import { type OwnPlace, usePins } from './usePins';

export interface MapHandle {
  /** Without a size, the zoom stays the same. */
  moveTo: (region: Position & Partial<Region>) => void;
  fitMarkers: () => void;
}

interface MapViewProps {
  /** In the order of the list next to the map. Entries without coordinates get no marker. */
  markers: readonly (MapMarker & SentPosition)[];
  /** The id of the highlighted marker. */
  chosen?: string;
  /** Called with several ids if they share an address. */
  onChoose: (ids: readonly string[]) => void;
  ownPlace?: OwnPlace;
  /** How much of it is covered by a header or a card, in points. */
  covered?: { top?: number; bottom?: number };
  ref?: Ref<MapHandle>;
  /** Sets its size. By default it fills its parent. */
  style?: StyleProp<ViewStyle>;
}

/** Markers extend above their place and to its sides, and further with larger text. */
const ROOM = { top: 55, side: 65, bottom: 25 };

/** A map of the places in a list. If it can't be drawn, a short notice replaces it. */
export function MapView(props: MapViewProps) {
  const { markers, chosen, onChoose, ownPlace, covered, ref, style } = props;
  const words = useMapWords();
  const screen = useWindowDimensions();
  const [frame, setFrame] = useState<Size>(screen);
  const textSize = fontPoints(1) * screen.fontScale;
  const { state, Canvas, setReady, fail, retry } = useMapCanvas();
  const [view, setView] = useState<{ region: Region; zoom: number }>();

  const placed = markers.flatMap(marker => {
    const position = positionOf(marker);
    return position ? [{ ...marker, ...position }] : [];
  });
  const own = ownPlace && positionOf(ownPlace);
  const around = () => regionAround(own ? [...placed, own] : placed);
  const [target, setTarget] = useState(around);
  const shown = view?.region ?? target;

  useImperativeHandle(ref, () => ({
    moveTo: region => setTarget({ latitudeDelta: 0.05, longitudeDelta: 0.05, ...shown, ...region }),
    fitMarkers: () => setTarget(around()),
  }));

  const padding = {
    top: Math.min((covered?.top ?? 0) + ROOM.top * textSize, frame.height / 3),
    right: Math.min(ROOM.side * textSize, frame.width / 4),
    bottom: Math.min((covered?.bottom ?? 0) + ROOM.bottom, frame.height * 0.6),
    left: Math.min(ROOM.side * textSize, frame.width / 4),
  };
  const pins = usePins({
    markers: placed,
    ownPlace,
    chosen,
    zoom: view?.zoom,
    onChoose,
    onOpen: group => setTarget(regionAround(group.markers, 0)),
  });

  const keepView = ({ bounds, zoom }: { bounds: Bounds; zoom: number }) => {
    setView({ region: regionWithin(bounds, padding, frame), zoom });
    setReady();
  };
  const zoomBy = (factor: number) => {
    if (!shown) return;
    const { latitudeDelta, longitudeDelta } = shown;
    setTarget({
      ...shown,
      latitudeDelta: latitudeDelta * factor,
      longitudeDelta: longitudeDelta * factor,
    });
  };
  return (
    <View
      style={[styles.frame, style ?? styles.whole]}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
    >
      {state === 'ready' ? null : (
        <View style={[StyleSheet.absoluteFill, styles.notice, covered]}>
          {state === 'failed' ? <MapNotice onRetry={retry} /> : <Bubbles size={30} />}
        </View>
      )}
      {Canvas ? (
        <Canvas
          address={urlConfig.mapStyleUrl}
          label={words.map}
          target={target}
          padding={padding}
          pins={pins}
          onMove={keepView}
          onFail={fail}
        />
      ) : null}
      {state === 'ready' ? (
        <View style={[styles.zoom, { bottom: (covered?.bottom ?? 0) + 12 }]}>
          <IconButton icon={Plus} label={words.closer} onPress={() => zoomBy(0.5)} />
          <IconButton icon={Minus} label={words.wider} onPress={() => zoomBy(2)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  frame: { overflow: 'hidden', backgroundColor: colors.neutral200 },
  notice: { justifyContent: 'center' },
  zoom: {
    position: 'absolute',
    right: 12,
    borderWidth: 1,
    borderColor: colors.borderSecondary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
});
