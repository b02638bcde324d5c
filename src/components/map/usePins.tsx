import { useWindowDimensions } from 'react-native';
import type { Drawing } from '@/themes/drawings';
import { fontPoints } from '@/themes/fontUnit';
import { canOpen, groupMarkers, type MarkerGroup, type PlacedMarker } from './groupMarkers';
import type { Pin } from './MapCanvas';
import { MarkerFace, OwnPlaceFace } from './MarkerFace';
import { positionOf, type SentPosition } from './region';
import { useMapWords } from './useMapWords';

export interface OwnPlace extends SentPosition {
  /** "Home", or "You are here". */
  label: string;
  /** A house by default. */
  icon?: Drawing;
}

interface PinsProps {
  markers: readonly PlacedMarker[];
  ownPlace?: OwnPlace;
  chosen?: string;
  zoom?: number;
  onChoose: (ids: readonly string[]) => void;
  onOpen: (group: MarkerGroup) => void;
}

/** With more than this, the number of markers says more than their names. */
const MOST_NAMED = 3;

/** In points: the width of a character in the label and in the price, and the padding around them. */
const LETTER = 6.5;
const BOLD_LETTER = 9;
const AROUND = 28;

/** The pins on the map: the member's own place and the markers, joined where they don't fit. */
export function usePins({ markers, ownPlace, chosen, zoom, onChoose, onOpen }: PinsProps): Pin[] {
  const words = useMapWords();
  const { fontScale } = useWindowDimensions();
  if (zoom === undefined) return [];

  const size = { width: fontPoints(74) * fontScale, height: fontPoints(40) * fontScale };
  /** The text on a group, and whom it stands for. */
  const describe = ({ markers: members, chosen: own }: MarkerGroup) => {
    const [first] = members;
    const value = members.every(marker => marker.value === first?.value) ? first?.value : undefined;
    const lead = own ?? first;
    if (!lead || members.length <= MOST_NAMED)
      return {
        names: members.map(({ name }) => name),
        label: members.map(({ label }) => label).join(', '),
        value,
      };
    const others = members.length - 1;
    return {
      names: [lead.name],
      label: words.more(lead.label, others),
      value: own ? own.value : value,
    };
  };
  /** An estimate, since nothing has been drawn yet. */
  const widthOf = (group: MarkerGroup) => {
    const { label, value = '' } = describe(group);
    const letters = LETTER * label.length + BOLD_LETTER * value.length;
    return Math.max(size.width, fontPoints(letters + AROUND) * fontScale);
  };
  const pinOf = (group: MarkerGroup): Pin => {
    const { markers: members, latitude, longitude } = group;
    const { names, ...face } = describe(group);
    const text = [face.label, face.value].filter(Boolean).join(' ');
    const isChosen = group.chosen !== undefined;
    const opens = canOpen(group, size);
    return {
      key: members[0]?.id ?? '',
      latitude,
      longitude,
      isChosen,
      // Begins with the text on it, by which members who speak to their phone call it.
      name: [text, ...names].filter(Boolean).join(', '),
      onPress: () => (opens ? onOpen(group) : onChoose(members.map(({ id }) => id))),
      face: <MarkerFace {...face} isChosen={isChosen} />,
    };
  };
  const pins = groupMarkers(markers, { zoom, size, chosen, widthOf }).map(pinOf);
  const own = ownPlace && positionOf(ownPlace);
  if (!own) return pins;
  const face = <OwnPlaceFace label={ownPlace.label} icon={ownPlace.icon} />;
  return [{ key: 'own place', ...own, name: ownPlace.label, face }, ...pins];
}
