/*
 * Edits the spoken or the written language, depending on `kind`, although the plan takes both in
 * one request. Editor therefore loads the stored pair again before sending, and the new choice is
 * put on top of it. For a dependent the pair is loaded by person number, otherwise it is the
 * member's own.
 */
import { useContext, useState } from 'react';
import { DropDownButton } from '@/components/form/DropDownButton';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { SpokenLanguage } from '@/services/member/aboutMember';
import type { Envelope } from '@/services/response';
import { Editor } from './Editor';
import { type ContactLanguage, languagesIn } from './languages';
import { PersonNumber } from './person';
import { type LanguageKind, useLanguageEvents } from './useLanguageEvents';

interface LanguageEditorProps {
  kind: LanguageKind;
  title: string;
  /** The languages currently stored by the plan. */
  saved: Readonly<Record<LanguageKind, string>>;
  languages: readonly ContactLanguage[];
  onClose: (isSaved: boolean) => void;
}

/** Changes one of the two languages. The plan stores both together, so the other one is sent unchanged. */
export function LanguageEditor({ kind, title, saved, languages, onClose }: LanguageEditorProps) {
  const texts = useTexts('myAccount');
  const { tellSaved } = useLanguageEvents();
  const whose = useContext(PersonNumber);
  const [chosen, setChosen] = useState(saved[kind]);
  const [isChecked, setChecked] = useState(false);
  // The language being edited always gets the new choice, because `[kind]` comes last. The other
  // one keeps its stored value, or takes the new choice if it has none. With kind 'spoken', chosen
  // B and the stored pair A and C, B and C are sent. If the written one is empty, B is sent twice.
  const bothOf = ({ spoken, written }: typeof saved) => {
    const both = { spoken: spoken || chosen, written: written || chosen, [kind]: chosen };
    return { preferenceSpoken: both.spoken, preferenceWritten: both.written };
  };
  const request = () => {
    setChecked(true);
    // Saving an unchanged language just closes the form, with nothing sent. An empty choice keeps
    // it open and shows the error.
    if (chosen === saved[kind] && chosen) onClose(false);
    if (!chosen || chosen === saved[kind]) return undefined;
    tellSaved(kind, chosen);
    return bothOf(saved);
  };
  return (
    <Editor
      creator={myAccount.actions.setLanguagePrefRequest}
      isChanged={chosen !== saved[kind]}
      request={request}
      others={{
        look: whose
          ? myAccount.actions.dependentLanguagesRequest({ personNo: whose, dependentPersonFlag: true })
          : myAccount.actions.getLanguagePrefRequest({}),
        // The earlier request is dropped on purpose. It was made from the languages known when the
        // form opened, and would undo a change made to the other one since.
        into: (_earlier, { data = [] }: Envelope<SpokenLanguage[]>) => bothOf(languagesIn(data)),
      }}
      onClose={onClose}
    >
      <DropDownButton
        title={title}
        placeholder={texts.selectOne}
        entries={languages.map(value => ({ value, label: texts.contactLanguages[value] }))}
        selected={chosen}
        onSelect={({ value }) => setChosen(value)}
        error={isChecked && !chosen ? texts.answerMissing : undefined}
      />
    </Editor>
  );
}
