import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { ScrollView, StyleSheet } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { Dialog } from '@/components/feedback/Dialog';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { Chip } from '@/components/lists/filter/Chip';
import { useFilterWords } from '@/components/lists/filter/useFilterWords';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import type { SpecialtyPicker } from './useSpecialtyPicker';

interface KindButtonsProps {
  picker: SpecialtyPicker;
  onApply: () => void;
}

/**
 * The kinds of care, each of which opens its specialties. They are in one line that scrolls or, in wide windows, in
 * several, because a mouse can't scroll sideways.
 */
export function KindButtons({ picker, onApply }: KindButtonsProps) {
  const { kind, kinds } = picker.kinds;
  const isWide = useIsWide();
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.line}
        contentContainerStyle={[styles.chips, isWide && styles.wrapping]}
      >
        {kinds.map(({ label, value }) => (
          <Chip
            key={value}
            title={label}
            sign={ChevronDown}
            isChosen={value === kind}
            onPress={() => picker.open(value)}
          />
        ))}
      </ScrollView>
      {picker.isOpen ? <SpecialtyDialog picker={picker} onApply={onApply} /> : null}
    </>
  );
}

function SpecialtyDialog({ picker, onApply }: KindButtonsProps) {
  const texts = useTexts('providerSearch');
  const { apply } = useFilterWords();
  const isWide = useIsWide();
  const { kind, kinds, specialty, specialties, providerTypeSelected, specialtyTypeSelected } = picker.kinds;
  const count = specialties.length ? ` (${specialties.length})` : '';
  return (
    <Dialog
      title={`${texts.speciality}${count}`}
      place="bottom"
      closable
      onDismiss={picker.close}
      buttons={[{ title: apply, onPress: onApply }]}
    >
      <DropDownButton
        title={texts.providerType}
        entries={kinds}
        selected={kind}
        onSelect={({ value }) => providerTypeSelected(value)}
      />
      <PageState {...picker.kinds.inKind} shape={<Bubbles />}>
        <RadioButtons
          options={specialties}
          selected={String(specialty?.value ?? '')}
          onSelect={specialtyTypeSelected}
          columns={isWide ? 2 : 1}
        />
      </PageState>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  chips: { columnGap: 10 },
  wrapping: { flexWrap: 'wrap', width: '100%' },
});
