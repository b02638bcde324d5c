import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { EVERY_FIELD, pdm } from '../state';
import { useIsOlder } from '../useIsOlder';
import { useNetworks } from '../useNetworks';
import { ChoicesState } from './ChoicesState';
import { QuizStep } from './QuizStep';
import { type Kind, useFields } from './useFields';

const { actions } = pdm;

const KIND_EVENTS: Readonly<Record<Kind, readonly [action: string, label: string]>> = {
  '01': ['SearchingPCP', 'user selected Primary Care Doctor'],
  '02': ['SearchingSpecialist', 'user selected one Specialist'],
  MHP: ['SearchingSpecialist', 'user selected one Specialist'],
};

const FIELD_EVENTS: Readonly<Record<Kind, readonly [action: string, label: string]>> = {
  '01': ['providerType', 'user selected a pcp: '],
  '02': ['specialtyType', 'user selected a specialist: '],
  MHP: ['specialtyType', 'user selected a mental health professional: '],
};

const count = (event: readonly [string, string]) => sendEvent('Find Doctor Match scenario', ...event);

interface FindDoctorsProps {
  /** The member is changing earlier answers. Otherwise, the quiz starts without any. */
  isEdit?: boolean;
}

/** Question 1: the kind of doctor. */
export default function FindDoctors({ isEdit = false }: FindDoctorsProps) {
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { navigate } = useModule<CareScreens>();
  const [hasBegun, setBegun] = useKeptState('begun', isEdit);
  const { saveCategoryCode, saveSubCategoryCode, finalDropDownValue } = useSelector(pdm.read);
  const [kind, setKind] = useState(hasBegun ? (saveCategoryCode as Kind | '') : '');
  const [picked, setPicked] = useState(hasBegun ? saveSubCategoryCode : '');
  const [isMissing, setMissing] = useState(false);
  const { state, retry, fields } = useFields(kind);
  useNetworks();
  const kinds: readonly Kind[] = useIsOlder() ? ['01', '02'] : ['01', '02', 'MHP'];
  const names: Readonly<Record<Kind, string>> = {
    '01': texts.pcd,
    '02': texts.specialist,
    MHP: texts.mentalHealthProfessional,
  };
  // The default is the first one in the list. If the list can't be loaded, all doctors of this kind are included.
  const field = fields.find(({ subCategoryCode }) => subCategoryCode === picked) ?? fields[0];

  const begin = useEffectEvent(() => {
    if (hasBegun) return;
    dispatch(actions.clearAnswers());
    setBegun(true);
  });
  useEffect(() => begin(), []);

  const choose = (next: Kind) => {
    count(KIND_EVENTS[next]);
    setMissing(false);
    setKind(next);
    if (next !== kind) setPicked('');
  };
  const goOn = () => {
    if (!kind) return setMissing(true);
    // If the list can't be loaded again, the earlier choice still applies.
    const name = field?.subCategoryName ?? (picked ? finalDropDownValue : names[kind]);
    sendEvent('pdm_step_doctor', name);
    dispatch(actions.actionFinalSelectedValue(name));
    dispatch(actions.actionSaveCategoryCode(kind));
    dispatch(actions.actionSaveSubCategoryCode(field?.subCategoryCode ?? (picked || EVERY_FIELD)));
    if (kind !== 'MHP') dispatch(actions.actionSaveVirtualOnly(false));
    return navigate('findLocation');
  };
  const fieldsOf = (of: Kind) => {
    if (of !== kind) return null;
    return fields.length ? (
      <DropDownButton
        title={texts.field}
        entries={fields.map(({ subCategoryName = '', subCategoryCode }) => ({
          label: subCategoryName,
          value: subCategoryCode,
        }))}
        selected={field?.subCategoryCode}
        onSelect={({ value }) => {
          count(FIELD_EVENTS[of]);
          setPicked(value ?? '');
        }}
      />
    ) : (
      <ChoicesState state={state} retry={retry} />
    );
  };
  return (
    <QuizStep step={1} name={texts.kindName} title={texts.kindTitle} then={texts.placeNext} onNext={goOn}>
      <RadioButtons
        boxed
        options={kinds.map(value => ({ value, label: names[value] }))}
        selected={kind || null}
        onSelect={choose}
        contentUnder={fieldsOf}
        error={isMissing ? texts.kindMissing : undefined}
      />
    </QuizStep>
  );
}
