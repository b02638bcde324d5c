import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import { type Focusable, inPageOrder, isBehind, leadTo } from '@/native/input/takeFocus';
import { announce } from '@/native/speech/announce';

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

/** Milliseconds within which a press finds all that is wrong. */
const TOGETHER = 50;
const news = new Set<string>();

/** Five empty fields have the same words: they are said once. */
function say(words: string) {
  news.add(words);
  setTimeout(() => {
    if (news.delete(words)) announce(words);
  }, TOGETHER);
}

/** For the words under a field: says them as they come, and remembers which field it is. */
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

/** Before a press that may find something wrong. What a window lies over is none of its business. */
export function awaitFaults() {
  for (const fault of faults) Object.assign(fault, { isOld: true, isOpen: isReachable(fault) });
}

/** After it: the focus goes to the first field to mend. What was wrong before and still is, is said again. */
export function leadToFault() {
  const open = [...faults].filter(fault => fault.isOpen && isReachable(fault));
  const [first] = inPageOrder(open, ({ field }) => field.current);
  if (!first?.field.current) return;
  for (const fault of open) fault.isOpen = false;
  // The others are heard at their own fields: "Fill in this field" would seem to be about this one.
  if (leadTo(first.field.current, first.words)) for (const { words } of open) news.delete(words);
  else if (first.isOld) say(first.words);
}
