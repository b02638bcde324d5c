/*
 * Unpacks the data of a notice and hands it to LeavingPage, with an empty link if none is given.
 */
import LeavingPage from '@/components/outside/LeavingPage';
import type { Language } from '@/services/member/session';
import type { DisclaimerTexts } from '@/texts/disclaimers';

interface DisclaimerProps {
  Data: {
    /**
     * Either one link for everyone or one per language, where some languages may be absent.
     */
    navLink?: string | Readonly<Partial<Record<Language, string>>>;
    content?: DisclaimerTexts;
    bodyLogo?: string;
  };
}

/** A notice before an external page. */
export default function Disclaimer({ Data: { navLink = '', content, bodyLogo } }: DisclaimerProps) {
  return <LeavingPage link={navLink} content={content} logo={bodyLogo} />;
}
