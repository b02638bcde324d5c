/*
 * Ties a map to a list of places through one state, the chosen ids. Choosing on the map replaces
 * the ids and the matching rows turn bold; pressing a row replaces them with that single id, which
 * goes back to the map. The two buttons bypass this state and call the map directly through its
 * ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppButton } from '../buttons/AppButton';
import { Card } from '../cards/Card';
import { type MapHandle, MapView } from '../map/MapView';
import { AppText } from '../text/AppText';

/**
 * The label repeats the id, so a marker and its row carry the same number. MapView has to cope
 * with uneven places: 4 has its coordinates as strings, 7 and 8 share one point, and 10 has none.
 */
const doctors = [
  { id: '1', name: 'Dr. Nadia Verhoeven', value: '$20', latitude: 38.4165, longitude: -75.6492 },
  { id: '2', name: 'Dr. Ines Halloran', value: '$45', latitude: 38.4236, longitude: -75.6339 },
  { id: '3', name: 'Dr. Tobias Renwick', value: '$45', latitude: 38.4139, longitude: -75.6563 },
  { id: '4', name: 'Dr. Amara Lindqvist', value: '$45', latitude: '38.4301', longitude: '-75.6305' },
  { id: '5', name: 'Dr. Paul Serrano', value: '$20', latitude: 38.4328, longitude: -75.6444 },
  { id: '6', name: 'Dr. Mira Solberg', value: '$45', latitude: 38.4337, longitude: -75.6571 },
  { id: '7', name: 'Linden Pharmacy', value: '$10', latitude: 38.4092, longitude: -75.6388 },
  { id: '8', name: 'Linden Clinic', value: '$10', latitude: 38.4092, longitude: -75.6388 },
  { id: '9', name: 'Eastfields Clinic', value: '$45', latitude: 38.4412, longitude: -75.6301 },
  { id: '10', name: 'By video only', value: '$0', latitude: null, longitude: null },
].map(doctor => ({ ...doctor, label: doctor.id }));

const home = { label: 'Home', latitude: 38.411957, longitude: -75.646029 };

export function MapWidgets() {
  // Null until the map is mounted, hence the optional calls in the buttons.
  const map = useRef<MapHandle>(null);
  // A list, because onChoose hands over several ids at once. Only the first goes back to the map:
  // with ['7', '8'] both rows are bold, but the map is given '7'.
  const [chosen, setChosen] = useState<readonly string[]>(['2']);
  return (
    <>
      <MapView
        ref={map}
        markers={doctors}
        ownPlace={home}
        chosen={chosen[0]}
        onChoose={setChosen}
        style={styles.map}
      />
      <AppButton title="Show all" kind="outlined" onPress={() => map.current?.fitMarkers()} />
      <AppButton title="Go home" kind="outlined" onPress={() => map.current?.moveTo(home)} />
      {doctors.map(({ id, name, value }) => (
        <Card key={id}>
          <AppText variant={chosen.includes(id) ? 'bodyBold' : 'body'} onPress={() => setChosen([id])}>
            {`${id}. ${name}, ${value}`}
          </AppText>
        </Card>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ map: { height: 520 } });
