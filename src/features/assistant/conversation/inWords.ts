import type { TemplateName } from '@/services/chat/templates';
import type { ChatBotTexts } from '@/texts/assistant';
import type { ChatLink } from './links';
import type { ChatMessage } from './messages';

/** Pages that show the same as a template. */
const PAGES: Readonly<Partial<Record<TemplateName, string>>> = {
  amount: 'Payments',
  authorizations: 'authorizations',
  changePCP: 'careTeam',
  claims: 'claims',
  monthlyHealthStatements: 'healthStatements',
  paymentHistory: 'Payments',
  paymentMethod: 'Payments',
  pcpCard: 'careTeam',
  quick_replies_idcard: 'idCard',
  statements: 'healthStatements',
};

/** Marks the position of the link in the text. */
const MARK = '001';

const linkTo = (nativeLink: string, linkText: string): ChatLink => ({
  mark: MARK,
  linkExternal: '',
  linkDisclaimer: '',
  linkText,
  nativeLink,
  webLink: '',
  isOlder: true,
});

/** The older conversation supports neither templates nor thumbs, so it links to a page instead. */
export const inWords =
  ({ cannotShow, openPage }: ChatBotTexts) =>
  ({ templateType, customText, quickReplies, ...message }: ChatMessage): ChatMessage => {
    const words = {
      ...message,
      customText,
      quickReplies: quickReplies && {
        ...quickReplies,
        values: quickReplies.values.map(({ title, value }) => ({ title, value })),
      },
    };
    if (!templateType) return words;
    const page = PAGES[templateType];
    if (!page) return { ...words, customText: [customText, cannotShow].filter(Boolean).join('\n') };
    return {
      ...words,
      customText: [customText, MARK].filter(Boolean).join('\n'),
      Links: { showLinks: true, values: [linkTo(page, openPage)] },
    };
  };
