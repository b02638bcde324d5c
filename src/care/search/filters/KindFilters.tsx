import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { ALL_SPECIALTIES } from '../../kinds/codes';
import { useKinds } from './useKinds';

/** Filters for the kind of care, then for a specialty within it. */
export function KindFilters() {
  const texts = useTexts('providerSearch');
  const { kind, kinds, treatment, treatments, specialty, specialties, ...on } = useKinds();
  const any = { label: texts.anyChoice, value: '' };
  const single = specialties.filter(({ value }) => value !== ALL_SPECIALTIES);
  return (
    <>
      {kinds.length ? (
        <DropDownButton
          title={texts.providerType}
          entries={kinds}
          selected={kind}
          placeholder={texts.anyChoice}
          onSelect={({ value }) => on.providerTypeSelected(value)}
        />
      ) : null}
      {treatments.length ? (
        <DropDownButton
          title={texts.treatment}
          entries={treatments}
          selected={treatment}
          placeholder={texts.anyChoice}
          onSelect={({ value }) => on.treat(value)}
        />
      ) : null}
      {single.length ? (
        <DropDownButton
          title={`${texts.speciality} (${single.length})`}
          entries={[any, ...single]}
          selected={String(specialty?.value ?? '')}
          placeholder={specialty?.label ?? texts.anyChoice}
          onSelect={({ value }) => on.specialtyTypeSelected(value)}
        />
      ) : null}
    </>
  );
}
