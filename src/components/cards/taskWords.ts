import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { textByKey } from '@/texts/textByKey';

/** The code of a task that needs no button. */
const WITHOUT_BUTTON = '00214';

/** Finds markup other than bold words, which few tasks have. */
const MARKUP = /<(?!\/?b>)\/?\w/i;

/** Starts each point of a list on a new line. */
const inLines = (text: string) => text.replaceAll('• ', '\n• ').trim();

/** The small print ends with a character that isn't part of it. */
function splitAt(text: string, start: string) {
  const place = start ? text.indexOf(start) : -1;
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place, -1)];
}

/** "See the list, <Hyperlink: Screenings, https://…>": a link at the end, after two characters to drop. */
function linkAtEnd(text: string) {
  const [, before = '', title = '', address] =
    /^(.+?)<Hyperlink: ([^,>]+),[^>]*?(https[^>]+)>/s.exec(text) ?? [];
  return address ? { description: before.slice(0, -2), link: { title, address } } : { description: text };
}

/** The text of a task, which either names texts of the app or contains its own. */
export function useTaskWords(task: CarePlanTask, hasOnlyKeys = false) {
  const texts = useTexts('dashboard');
  const wordsOf = (key = '') => textByKey(texts, key) || (hasOnlyKeys ? '' : key);
  const words = wordsOf(task.descriptionKey);
  const [whole = '', smallPrint] = hasOnlyKeys ? [words] : splitAt(words, texts.disclaimerKey);
  const { description, link } = linkAtEnd(whole);
  return {
    title: [wordsOf(task.titleKey), task.videoWatched].filter(Boolean).join(' '),
    /** Its name in a list. */
    name: wordsOf(task.taskHeader) || wordsOf(task.titleKey),
    category: wordsOf(task.category),
    condition: wordsOf(task.condition),
    description: inLines(description),
    hasMarkup: MARKUP.test(description),
    link,
    smallPrint,
    more: inLines(wordsOf(task.subDescriptionKey)),
    button: task.taskId === WITHOUT_BUTTON && !hasOnlyKeys ? '' : wordsOf(task.data?.buttonLabel),
  };
}
