/** Pages that explain Medicare. */
export type Topic = 'understanding_coverage' | 'cost_and_cost_saver_programs' | 'eligibility_and_enrollment';

/**
 * Includes Topic, so a topic added there also becomes a section and then needs a title, a
 * description and a text.
 */
export type SectionKey =
  | Topic
  | 'medicare_education'
  | 'medicare_products'
  | 'age_in_checklist'
  | 'medicare_resources_and_tools'
  | 'pdfs'
  | 'videos'
  | 'helpful_links';

/**
 * The numbering has gaps: there is no coverage_pdf_2 and no cost_saver_pdf_2. Don't build these
 * names by counting upwards.
 */
export type DocumentName =
  `coverage_pdf_${1 | 3 | 4}` | `cost_saver_pdf_${1 | 3}` | `enroll_pdf_${1 | 2 | 3 | 4}`;

/**
 * Without "as const" the element type would widen to number, and the compiler could no longer
 * demand the keys of each video.
 */
export const FILM_PLACES = [1, 2] as const;
/**
 * Adding 3 to the list makes video_link3, video_title3 and video_words3 required.
 */
type FilmPlace = (typeof FILM_PLACES)[number];

/** Addresses are the same in every language. */
export type AgeInEducationLinks = Record<
  | `${DocumentName}_links`
  | `video_link${FilmPlace}`
  | `helpful_programs_linkURL${1 | 2 | 3 | 4}`
  | `helpful_resouces_linkURL${1 | 2}`,
  string
> & { form_link: string; form_number: string; form_number_2026: string };

export interface AgeInEducationTexts
  extends Record<SectionKey | `${SectionKey}_section_description`, string>,
    // One paragraph per line.
    Record<`${Topic}_text`, string>,
    Record<DocumentName, string>,
    // The content of a video, one sentence per line.
    Record<`video_${'title' | 'words'}${FilmPlace}`, string>,
    Record<`helpful_programs_linkText${1 | 2 | 3 | 4}`, string>,
    Record<`helpful_resouces_linkText${1 | 2}`, string>,
    AgeInEducationLinks {
  chooseSection: string;
  videos_header: string;
  helpful_programs_subheader: string;
  helpful_resouces_subheader: string;
  planoffer_title: string;
  planoffer_description: string;
  planoffer_cta: string;
  disclaimer_text: string;
}
