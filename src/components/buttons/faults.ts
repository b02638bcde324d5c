import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import { type Focusable, inPageOrder, isBehind, leadTo } from '@/native/input/takeFocus';
import { announce } from '@/native/speech/announce';

/** An error on the page that the member has to correct. */
interface Fault {
  words: string;
  field: RefObject<Focusable | null>;
  isCovered: () => boolean;
  /** It was already there before this press. */
  isOld: boolean;
  /** Nobody was taken to it since the last press. */
  isOpen: boolean;
}

const faults = new Set<Fault>();

/** In milliseconds: how long after a press errors count as found by it. */
const TOGETHER = 50;
const news = new Set<string>();

/** Five empty fields have the same error text, which is read out once. */
function say(words: string) {
  news.add(words);
  setTimeout(() => {
    if (news.delete(words)) announce(words);
  }, TOGETHER);
}

/** For the error below a field: reads it out when it appears, and remembers the field. */
export function useFault(words: string, field: RefObject<Focusable | null>) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const isCovered = () => navigation?.isFocused() === false;
    const fault: Fault = { words, field, isCovered, isOld: false, isOpen: true };
    faults.add(fault);
    say(words);
    return () => {
      faults.delete(fault);
      news.delete(words);
    };
  }, [words, field, navigation]);
}

const isReachable = ({ field, isCovered }: Fault) =>
  field.current !== null && !isCovered() && !isBehind(field.current);

/** Call it before a press that may find errors. Errors behind a window are ignored. */
export function awaitFaults() {
  for (const fault of faults) Object.assign(fault, { isOld: true, isOpen: isReachable(fault) });
}

/** Call it afterwards: moves the focus to the first wrong field. Errors that remain are read out again. */
export function leadToFault() {
  const open = [...faults].filter(fault => fault.isOpen && isReachable(fault));
  const [first] = inPageOrder(open, ({ field }) => field.current);
  if (!first?.field.current) return;
  for (const fault of open) fault.isOpen = false;
  // Other errors are read out at their own fields: "Fill in this field" would seem to be about this one.
  if (leadTo(first.field.current, first.words)) for (const { words } of open) news.delete(words);
  else if (first.isOld) say(first.words);
}
