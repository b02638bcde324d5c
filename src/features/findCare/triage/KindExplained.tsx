import { useState } from 'react';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { LinkLine } from './LinkLine';
import { useTriageEvent } from './useTriageEvent';

const KINDS = {
  mentalHealthProfessional: { step: 'AVAILABE_OPTIONS_MHP', counted: 'mental health professional' },
  mentalHealthFacility: { step: 'AVAILABE_OPTIONS_MHF', counted: 'mental health facility' },
  addictionTreatmentFacility: { step: 'AVAILABE_OPTIONS_ATF', counted: 'addiction treatment facility' },
} as const;

const isExplained = (kind: string): kind is keyof typeof KINDS => kind in KINDS;

interface KindExplainedProps {
  kind: string;
  title: string;
  /** The member comes from the list of facilities, not from mental health care. */
  isAmongFacilities: boolean;
}

/** Explains what happens there, for members who have never looked for mental health care before. */
export function KindExplained({ kind, title, isAmongFacilities }: KindExplainedProps) {
  const texts = useTexts('behavioralhealth');
  const report = useTriageEvent();
  const [isOpen, setOpen] = useState(false);
  if (!isExplained(kind) || !texts[kind]) return null;
  const { step, counted } = KINDS[kind];
  const open = () => {
    const modal_location = isAmongFacilities ? 'triage facility' : 'triage behavioral health';
    sendEvent('modal_view', { modal_name: `${counted} glossary`, modal_location });
    report(step);
    setOpen(true);
  };
  return (
    <>
      <LinkLine link={texts.whatToExpect} onPress={open} />
      {isOpen ? (
        <Dialog title={title} message={texts[kind]} closable onDismiss={() => setOpen(false)} />
      ) : null}
    </>
  );
}
