import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';
import type { LanguageContent } from '@/texts/LanguageContent';
import { textByKey } from '@/texts/textByKey';

/** What a route may know about its page's title. */
export interface TitledRoute {
  data?: {
    /** For a statement. */
    date?: string;
    /** For a benefit. */
    label?: readonly { text?: string }[];
    /** For a contact. */
    type?: string;
    title?: string;
  };
  addressTypeValue?: string;
  editEmerContact?: string;
  /** A complete title. */
  messageCenterDynamicHeader?: string;
}

const CONTACTS = ['email', 'mobile', 'home'];

/** Undefined if the page has to provide the title. */
export function titleFromRoute(
  { data = {}, addressTypeValue, editEmerContact, messageCenterDynamicHeader }: TitledRoute,
  { appNavigation, benefits, myAccount }: LanguageContent,
  language: Language,
): string | undefined {
  const { date, label, type, title } = data;
  if (date) return `${formatDate(date, 'month', { language }) ?? ''} ${appNavigation.statement}`.trim();
  if (addressTypeValue)
    return addressTypeValue === 'Add Address' ? myAccount.headerAddAddress : myAccount.editAddress;
  if (label?.length) return label[0]?.text || benefits.whatsCovered;
  const key = (type && CONTACTS.includes(type) ? type : title) || editEmerContact;
  return key ? textByKey(appNavigation, key) : messageCenterDynamicHeader || undefined;
}
