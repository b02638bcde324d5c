/*
 * Turns the stored languages into a pair and shows one section for each kind, spoken first. Each
 * section opens a LanguageEditor that gets the whole pair, since both languages are sent together.
 * The titles include a name if the languages belong to someone other than the member.
 */
import { useTexts } from '@/member/texts';
import type { SpokenLanguage } from '@/services/member/aboutMember';
import type { AccessRight } from '@/services/member/configuration';
import { fill } from '@/texts/fill';
import type { Asked } from './asked';
import { LanguageEditor } from './LanguageEditor';
import { type ContactLanguage, languagesIn } from './languages';
import { Section } from './Section';
import { type LanguageKind, useLanguageEvents } from './useLanguageEvents';

/**
 * Sets the order on the page. `as const` keeps the entries narrow enough to index the titles, the
 * rights and the saved pair.
 */
const KINDS = ['spoken', 'written'] as const;

interface LanguageSectionsProps extends Asked {
  /** The languages currently stored by the plan. */
  known: readonly SpokenLanguage[];
  languages: readonly ContactLanguage[];
  /**
   * Without rights, or with any value but 'edit', a language can't be changed.
   */
  rights?: Partial<Record<LanguageKind, AccessRight>>;
  /** The name of the person whose languages these are, if it isn't the member. */
  name?: string;
}

/** The languages for calls and for letters, with buttons to change them. */
export function LanguageSections({ known, languages, rights, name, asked }: LanguageSectionsProps) {
  const texts = useTexts('myAccount');
  const { tellOpened } = useLanguageEvents();
  const saved = languagesIn(known);
  const titles = name
    ? { spoken: fill(texts.spokenWith, { name }), written: fill(texts.writtenTo, { name }) }
    : { spoken: texts.spoken, written: texts.written };
  // Widened to any string, because the plan may have stored a language that has no text here. The
  // stored value itself is then shown.
  const names: Readonly<Record<string, string | undefined>> = texts.contactLanguages;
  return KINDS.map(kind => (
    <Section
      key={kind}
      title={titles[kind]}
      answer={names[saved[kind]] ?? saved[kind]}
      mayEdit={rights?.[kind] === 'edit'}
      isAsked={asked === kind}
      onOpen={() => tellOpened(kind)}
      editor={close => (
        <LanguageEditor
          kind={kind}
          title={titles[kind]}
          saved={saved}
          languages={languages}
          onClose={close}
        />
      )}
    />
  ));
}
