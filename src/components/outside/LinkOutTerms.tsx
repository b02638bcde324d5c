import { TermsDialog } from './terms/TermsDialog';

interface LinkOutTermsProps {
  onAccept: () => void;
  onClose: () => void;
}

/** Some links leave the app only once the member has accepted that other rules hold there. */
export function LinkOutTerms(answers: LinkOutTermsProps) {
  return <TermsDialog touType="THIRD_PARTY_LINK_TOU" {...answers} />;
}
