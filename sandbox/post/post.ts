import { emailOf, homeLine, phoneOf } from '../account/books';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** On paper, by e-mail or as a text message. */
export type Way = 'letter' | 'email' | 'text';

export interface Sent {
  way: Way;
  /** The address or number that it went to. */
  to: string;
  title: string;
  text: string;
  time: number;
}

/** Where things go, unless somebody names another place. */
export const onFile: Readonly<Record<Way, (member: DemoMember) => string>> = {
  letter: member => homeLine(member),
  email: emailOf,
  text: phoneOf,
};

/** By member number: people without an account get codes too. */
const everybodys = () => memoryOf({ userId: 'post' }).get('sent', () => new Map<string, Sent[]>());

/** What the plan has sent to somebody, the latest first. */
export const postOf = ({ memberNumber }: Pick<DemoMember, 'memberNumber'>): readonly Sent[] =>
  everybodys().get(memberNumber) ?? [];

/** Sends something to a person. It arrives at once, also on paper: "/sandbox/post" shows it. */
export function sendTo(
  member: DemoMember,
  { way, to = onFile[way](member), title, text }: Omit<Sent, 'time' | 'to'> & { to?: string },
) {
  // Names that somebody typed may hold line breaks, which would begin another head of the email.
  const sent = { way, to, title: title.replace(/\s+/g, ' '), text, time: Date.now() };
  everybodys().set(member.memberNumber, [sent, ...postOf(member)]);
}
