import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';
import type { LanguageContent } from '@/texts/LanguageContent';
import { textByKey } from '@/texts/textByKey';

/** What a route may know of its page's title. */
export interface TitledRoute {
  data?: {
    /** Of a statement. */
    date?: string;
    /** Of a benefit. */
    label?: readonly { text?: string }[];
    /** Of a contact. */
    type?: string;
    title?: string;
  };
  addressTypeValue?: string;
  editEmerContact?: string;
  /** A finished title. */
  messageCenterDynamicHeader?: string;
}

const CONTACTS = ['email', 'mobile', 'home'];

/** Undefined where the route leaves the title to its page. */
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
