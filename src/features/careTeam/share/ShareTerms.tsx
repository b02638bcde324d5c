import { TermsDialog } from '@/components/outside/terms/TermsDialog';

interface ShareTermsProps {
  isVisible: boolean;
  onClose: () => void;
  onAccept: () => void;
}

/** Nothing is shared before the member has agreed to the plan's terms. */
export function ShareTerms(dialog: ShareTermsProps) {
  return <TermsDialog touType="EMAIL_TOU" touText="TOU" {...dialog} />;
}
