import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { usePlace } from '@/care/place/usePlace';
import { myCareTeam } from '@/care/state';
import { IconButton } from '@/components/buttons/IconButton';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { FEWEST_LETTERS } from '../start/useSuggestions';
import { useNameCheck } from './useNameCheck';

/** Above the map in the older generations: a search by name, and a button for the member's position. */
export function MapSearch({ onSearch }: { onSearch: () => void }) {
  const { dispatch } = useStore();
  const texts = useTexts('providerSearch');
  const { ChangeDoctorName: held, isCurrentLocationOn: isHere } = useSelector(myCareTeam.read);
  const [typed, setTyped] = useState(held ?? '');
  const { findMe } = usePlace();
  const search = (name: string) => {
    dispatch(myCareTeam.actions.actionChangeDoctorName(name || null));
    onSearch();
  };
  return (
    <View style={styles.line}>
      <View style={styles.field}>
        <SearchBarComponent
          value={typed}
          onChangeText={setTyped}
          onSearch={search}
          shortest={FEWEST_LETTERS}
          onTooShort={useNameCheck()}
          placeholder={texts.doctorName}
        />
      </View>
      <IconButton
        icon={LocateFixed}
        label={texts.searchWhereIAm}
        color={isHere ? colors.hyperlinkPrimary : undefined}
        onPress={() => findMe()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: 5 },
  field: { flex: 1 },
});
