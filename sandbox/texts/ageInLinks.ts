/*
 * Holds the links and numbers for pages about turning 65, apart from the wording, so that no
 * translation has to repeat them. The first group is spread into the texts of the planning center.
 * The second is typed by the app's own list of links, so the compiler reports one that is missing.
 */
import type { AgeInEducationLinks } from '../../src/texts/ageInEducation';
import { phones } from '../../src/texts/phones';
import { discountsPage } from '../members/brandOf';
import { newYear } from '../members/days';

/** The planning center's links, which are the same in all languages. */
export const ageInStartLinks = {
  shopPlansLink: 'https://example.com/medicare/plans',
  signUpLink: 'https://example.com/medicare/sign-up',
  DownloadtheGuideLink: 'https://example.com/medicare/guide.pdf',
  CallNumber: phones.advisors.number,
  ttyNumber: phones.tty.number,
};

/**
 * Takes the bare file name: 'not-covered' becomes the address of 'not-covered.pdf'.
 */
const paper = (name: string) => `https://example.com/medicare/${name}.pdf`;

/**
 * The last number takes its year from the first four characters of `newYear()`, once, when the
 * module loads: 2027 would give 'CV-1065 2027', though the key still says 2026.
 */
export const ageInEducationLinks: AgeInEducationLinks = {
  coverage_pdf_1_links: paper('original-or-advantage'),
  coverage_pdf_3_links: paper('common-mistakes'),
  coverage_pdf_4_links: paper('not-covered'),
  cost_saver_pdf_1_links: paper('savings-programs'),
  cost_saver_pdf_3_links: paper('paying-for-part-b'),
  enroll_pdf_1_links: paper('higher-premiums'),
  enroll_pdf_2_links: paper('kinds-of-plans'),
  enroll_pdf_3_links: paper('retiring-after-65'),
  enroll_pdf_4_links: paper('retiring-at-65'),
  video_link1: 'https://example.com/videos/medicare-in-short.mp4',
  video_link2: 'https://example.com/videos/choosing-a-plan.mp4',
  helpful_programs_linkURL1: 'https://example.com/medicare/find-a-doctor',
  helpful_programs_linkURL2: discountsPage,
  helpful_programs_linkURL3: 'https://example.com/fitness',
  helpful_programs_linkURL4: 'https://example.com/care-centers',
  helpful_resouces_linkURL1: 'https://example.com/compare-costs',
  helpful_resouces_linkURL2: 'https://example.com/medicine-prices',
  form_link: 'https://example.com/medicare/notices',
  form_number: 'CV-1065 2025',
  // It is approved again each year.
  form_number_2026: `CV-1065 ${newYear().slice(0, 4)}`,
};
