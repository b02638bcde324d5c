/*
 * Edits a draft of the wishes in a panel and hands it over only when the member applies it. The
 * form starts from the wishes passed in, and the sort choice, the distance list and the two fields
 * all change that draft. Applying checks the phone number first, while clearing skips the draft
 * and sends NO_WISHES at once.
 */
import { isNoPhone } from '@/care/search/filters/typedFilters';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { PersonField } from '@/components/form/person/PersonField';
import { useForm } from '@/components/form/useForm';
import { FilterPanel } from '@/components/lists/filter/FilterPanel';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

/**
 * Kept as text because they serve as values of the drop-down. useHospitals turns the chosen one
 * into a number.
 */
const MILES = ['5', '10', '20', '50', '100'];

export interface HospitalWishes {
  /** The order of the names. */
  sortType: 'ASCENDING' | 'DESCENDING';
  /**
   * Empty means any distance. Otherwise useHospitals keeps hospitals up to and including this
   * distance, and one without a distance counts as 0 and stays.
   */
  miles: string;
  providerNumber: string;
  /**
   * Held as typed. useHospitals passes it through digitsOf for the request.
   */
  phone: string;
}

/**
 * Serves as the starting value, as the result of clearing, and as the measure of whether the list
 * is narrowed.
 */
export const NO_WISHES: HospitalWishes = { sortType: 'ASCENDING', miles: '', providerNumber: '', phone: '' };

interface HospitalFilterProps {
  wishes: HospitalWishes;
  onApply: (wishes: HospitalWishes) => void;
  onDismiss: () => void;
}

/** Sorts and filters a doctor's hospitals. */
export function HospitalFilter({ wishes, onApply, onDismiss }: HospitalFilterProps) {
  const texts = useTexts('providerSearch');
  const { values, change, field, check } = useForm(wishes, [], { unkept: 'the list keeps what was applied' });
  // onApply runs only if the check passes, so a phone number that isNoPhone rejects leaves the
  // list as it was.
  const apply = () => {
    if (
      check([{ fails: ({ phone }) => isNoPhone(phone), message: texts.officePhoneWrong, fields: ['phone'] }])
    )
      onApply(values);
  };
  return (
    <FilterPanel
      title={texts.filterSort}
      sort={{
        choices: [
          { value: 'ASCENDING', label: texts.byName },
          { value: 'DESCENDING', label: texts.byNameDown },
        ],
        selected: values.sortType,
        // Narrows the key to the two allowed values: whatever isn't DESCENDING becomes ASCENDING.
        onSelect: key => change({ sortType: key === 'DESCENDING' ? key : 'ASCENDING' }),
      }}
      sections={[]}
      onApply={apply}
      onClear={() => onApply(NO_WISHES)}
      onDismiss={onDismiss}
    >
      <DropDownButton
        title={texts.distance}
        entries={[
          { label: texts.anyChoice, value: '' },
          ...MILES.map(value => ({ value, label: fill(texts.withinMiles, { miles: value }) })),
        ]}
        selected={values.miles}
        onSelect={({ value }) => change({ miles: value })}
      />
      <AppInput label={texts.providerNumber} autoCorrect={false} {...field('providerNumber')} />
      <PersonField kind="phone" label={texts.officePhoneNumber} autoComplete="off" {...field('phone')} />
    </FilterPanel>
  );
}
