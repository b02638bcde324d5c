import type { CareManagementTexts, MedicareText, ProgramText, StoryText } from '@/texts/careManagement';

type Words = Readonly<Record<string, string | undefined>>;

/** Some texts have different keys for Medicare members. */
const MEDICARE_NAMES: Readonly<Partial<Record<ProgramText | MedicareText, string>>> = {
  statsTitle: 'careInfoTitle',
  statContent1: 'infDesc1',
  statContent2: 'infDesc2',
  statContent3: 'infDesc3',
};

interface Reader {
  isMedicare: boolean;
  /** Such as "2027", for members whose texts differ by year. */
  year?: string;
}

/** A member's story, as a text and a video. */
export interface Story {
  title: string;
  message: string;
  /** The address of the picture. */
  image: string;
  /** The video's id, or empty if there is none. */
  video: string;
}

/** The first part of the path is the video's id, such as "rosa" in "https://films.example/rosa". */
const videoIn = (link = '') => link.split('/')[3] ?? '';

/** The plan's texts for one kind of member. Texts for their segment and year take precedence. */
export function programTexts(texts: CareManagementTexts, { isMedicare, year = '' }: Reader) {
  const words: Words = { ...texts };
  const all = (start: string, isFor: (name: string) => boolean) =>
    Object.entries(words).flatMap(([name, text]) =>
      name.startsWith(start) && isFor(name) && text ? [text] : [],
    );
  const ofStory = (name: StoryText) => words[isMedicare ? `${name}M` : name] ?? '';
  return {
    say: (name: ProgramText | MedicareText) =>
      (isMedicare
        ? (words[`${name}M${year}`] ?? words[`${name}M`] ?? words[MEDICARE_NAMES[name] ?? ''])
        : undefined) ??
      words[name] ??
      '',
    /** The form has the same key for all members. */
    form: {
      label: words[`resourceLabel4M${year}`] ?? texts.resourceLabel4M,
      link: words[`resourceLink4M${year}`] ?? texts.resourceLink4M,
    },
    bullets: all('nurseBullet', name => !name.includes('M')),
    quotes: all('userMessage', name => !isMedicare || name.includes('_M')),
    stories: ([1, 2, 3] as const)
      .map(
        (number): Story => ({
          title: ofStory(`testimonialTitle${number}`),
          message: ofStory(`testimonialContent${number}`),
          image: ofStory(`testimonialImage${number}`),
          video: videoIn(ofStory(`testimonialLink${number}`)),
        }),
      )
      .filter(({ message, video }) => message || video),
  };
}
