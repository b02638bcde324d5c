import { useState } from 'react';
import { useTexts } from '@/member/texts';
import type { PlaceCheck } from '@/services/member/places';
import type { usePlace } from './usePlace';

type Choose = ReturnType<typeof usePlace>['choose'];

/** A place that the member writes. It is taken over once it is known. */
export function useNamedPlace(choose: Choose, onNamed: (place: PlaceCheck) => void) {
  const texts = useTexts('providerSearch');
  const [typed, setTyped] = useState('');
  const [problem, setProblem] = useState('');
  const submit = async () => {
    if (!typed.trim()) return;
    const found = await choose(typed.trim());
    if (!found || found.isLost) return setProblem(found ? texts.placeLost : texts.placeUnknown);
    setTyped('');
    onNamed(found);
  };
  return {
    submit,
    clear: () => {
      setTyped('');
      setProblem('');
    },
    field: {
      label: texts.placeHint,
      value: typed,
      error: problem,
      onChangeText: (text: string) => {
        setTyped(text);
        setProblem('');
      },
      onSubmitEditing: submit,
    },
  };
}
