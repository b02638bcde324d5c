import { emailOf, homeLine, phoneOf } from '../account/books';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** On paper, by e-mail or as a text message. */
export type Way = 'letter' | 'email' | 'text';

export interface Sent {
  way: Way;
  /** The address or phone number. */
  to: string;
  title: string;
  text: string;
  time: number;
}

/** The default addresses. */
export const onFile: Readonly<Record<Way, (member: DemoMember) => string>> = {
  letter: member => homeLine(member),
  email: emailOf,
  text: phoneOf,
};

/** By member number, because people without an account get codes too. */
const everybodys = () => memoryOf({ userId: 'post' }).get('sent', () => new Map<string, Sent[]>());

/** Everything that the plan has sent to somebody, latest first. */
export const postOf = ({ memberNumber }: Pick<DemoMember, 'memberNumber'>): readonly Sent[] =>
  everybodys().get(memberNumber) ?? [];

/** Sends something to a person. Even letters arrive at once, on the page "/sandbox/post". */
export function sendTo(
  member: DemoMember,
  { way, to = onFile[way](member), title, text }: Omit<Sent, 'time' | 'to'> & { to?: string },
) {
  // Names that people have typed may contain line breaks, which could add headers to an email.
  const sent = { way, to, title: title.replace(/\s+/g, ' '), text, time: Date.now() };
  everybodys().set(member.memberNumber, [sent, ...postOf(member)]);
}
