import { useState } from 'react';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { LinkLine } from './LinkLine';
import { useTriageEvent } from './useTriageEvent';

/** The names in the log for looking up the terms, by kind of care. */
const GLOSSARIES = {
  specialists: 'triage specialist',
  facilities: 'triage facility',
  behavioralHealth: 'triage behavioral health',
} as const;

export type Glossary = keyof typeof GLOSSARIES;

/** Explains unfamiliar terms without leaving the page. */
export function Definitions({ of }: { of: Glossary }) {
  const texts = useTexts('behavioralhealth');
  const report = useTriageEvent();
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    sendEvent('modal_view', { modal_name: 'see our glossary', modal_location: GLOSSARIES[of] });
    report('VIEW_DEFINITIONS');
    setOpen(true);
  };
  return (
    <>
      <LinkLine link={texts.viewDefinitions} onPress={open}>
        {texts.needHelp}
      </LinkLine>
      {isOpen ? (
        <Dialog title={texts.glossary} closable onDismiss={() => setOpen(false)}>
          {(texts[of] || []).map(({ title, text }) => (
            <AppText key={title}>
              <AppText variant="bodyBold">{title}</AppText>
              {`\n${text}`}
            </AppText>
          ))}
        </Dialog>
      ) : null}
    </>
  );
}
