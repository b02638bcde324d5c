import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { textByKey } from '@/texts/textByKey';

/** A task that is done without a press. */
const WITHOUT_BUTTON = '00214';

/** Few tasks hold more markup than bold words. */
const MARKUP = /<(?!\/?b>)\/?\w/i;

/** Every point of a list starts a line. */
const inLines = (text: string) => text.replaceAll('• ', '\n• ').trim();

/** The small print ends with a sign that is not part of it. */
function splitAt(text: string, start: string) {
  const place = start ? text.indexOf(start) : -1;
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place, -1)];
}

/** "See the list, <Hyperlink: Screenings, https://…>": a link that the text ends with, and two signs before it. */
function linkAtEnd(text: string) {
  const [, before = '', title = '', address] =
    /^(.+?)<Hyperlink: ([^,>]+),[^>]*?(https[^>]+)>/s.exec(text) ?? [];
  return address ? { description: before.slice(0, -2), link: { title, address } } : { description: text };
}

/** What a task says, whether it names texts of the app or brings the words themselves. */
export function useTaskWords(task: CarePlanTask, hasOnlyKeys = false) {
  const texts = useTexts('dashboard');
  const wordsOf = (key = '') => textByKey(texts, key) || (hasOnlyKeys ? '' : key);
  const words = wordsOf(task.descriptionKey);
  const [whole = '', smallPrint] = hasOnlyKeys ? [words] : splitAt(words, texts.disclaimerKey);
  const { description, link } = linkAtEnd(whole);
  return {
    title: [wordsOf(task.titleKey), task.videoWatched].filter(Boolean).join(' '),
    /** What a list calls it. */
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
