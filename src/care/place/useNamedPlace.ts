import { useState } from 'react';
import { useTexts } from '@/member/texts';
import type { PlaceCheck } from '@/services/member/places';
import type { usePlace } from './usePlace';

type Choose = ReturnType<typeof usePlace>['choose'];

/** A text field for a place, which may replace the current one. The place is used once it has been found. */
export function useNamedPlace(choose: Choose, onNamed: (place: PlaceCheck) => void, present = '') {
  const texts = useTexts('providerSearch');
  const [written, setTyped] = useState<string>();
  const typed = written ?? present;
  const [problem, setProblem] = useState('');
  const submit = async () => {
    if (!typed.trim()) return setProblem(texts.placeMissing);
    const found = await choose(typed.trim());
    if (!found || found.isLost) return setProblem(found ? texts.placeLost : texts.placeUnknown);
    setTyped(undefined);
    onNamed(found);
  };
  return {
    submit,
    clear: () => {
      setTyped(undefined);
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
      // Typing replaces the current text.
      selectTextOnFocus: true,
    },
  };
}
