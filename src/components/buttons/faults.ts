import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import { announce } from '@/native/announce';
import { type Focusable, inPageOrder, isBehind, takeFocus } from '@/native/takeFocus';

/** Something on a page that the member has to mend, and its words. */
interface Fault {
  words: string;
  field: RefObject<Focusable | null>;
  isCovered: () => boolean;
  /** It was there before this press. */
  isOld: boolean;
  /** Nobody was led to it since the last press. */
  isOpen: boolean;
}

const faults = new Set<Fault>();

/** For the words under a field: says them as they come, and remembers which field it is. */
export function useFault(words: string, field: RefObject<Focusable | null>) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const isCovered = () => navigation?.isFocused() === false;
    const fault: Fault = { words, field, isCovered, isOld: false, isOpen: true };
    faults.add(fault);
    announce(words);
    return () => void faults.delete(fault);
  }, [words, field, navigation]);
}

/** Before a press that may find something wrong. One in a window says nothing of the page behind it. */
export function awaitFaults() {
  for (const fault of faults)
    Object.assign(fault, { isOld: true, isOpen: !fault.field.current || !isBehind(fault.field.current) });
}

/** After it: the focus goes to the first field to mend. What was wrong before and still is, is said again. */
export function leadToFault() {
  const shown = [...faults].filter(
    ({ field, isCovered }) => field.current && !isCovered() && !isBehind(field.current),
  );
  const [first] = inPageOrder(shown, ({ field }) => field.current);
  if (!first?.field.current || !shown.some(({ isOpen }) => isOpen)) return;
  for (const fault of shown) fault.isOpen = false;
  takeFocus(first.field.current);
  if (first.isOld) announce(first.words);
}
