import type { CareManagementTexts, MedicareText, ProgramText, StoryText } from '@/texts/careManagement';

type Words = Readonly<Record<string, string | undefined>>;

/** Medicare members know some texts by names of their own. */
const MEDICARE_NAMES: Readonly<Partial<Record<ProgramText | MedicareText, string>>> = {
  statsTitle: 'careInfoTitle',
  statContent1: 'infDesc1',
  statContent2: 'infDesc2',
  statContent3: 'infDesc3',
};

interface Reader {
  isMedicare: boolean;
  /** "2027", for members who have texts for each year. */
  year?: string;
}

/** A member's story: what they say, and the film of it. */
export interface Story {
  title: string;
  message: string;
  /** The address of a picture. */
  image: string;
  /** The film's number; empty where there is none. */
  video: string;
}

/** "https://films.example/rosa": the film is what stands after the server. */
const videoIn = (link = '') => link.split('/')[3] ?? '';

/** The plan's words for one kind of member: those of their segment and year, where there are any. */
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
    /** The form has one name for everybody. */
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
