import { html, raw } from 'hono/html';
import type { Language } from '../../src/services/member/session';
import { homeOf } from '../account/books';
import { welcomeIdOf } from '../care/team/invitations';
import { isInvited, lastFourOf } from '../entrance/people';
import { questionsOf } from '../entrance/questions';
import { userIdOf } from '../members/accounts';
import { type DemoMember, members } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { type Misbehaviour, misbehaviours } from '../misbehaviour';
import { operationNames } from '../operationNames';
import { TEST_CARDS } from '../payments/processor';
import { frame } from './frame';
import { look } from './look';

const FAULTS: readonly [words: string, fault: Partial<Misbehaviour>][] = [
  ['answers after 10 seconds', { slow: 10_000 }],
  ['never answers', { silent: true }],
  ['answers with half a body', { broken: true }],
  ['answers with a web page', { html: true }],
  ['refuses, and says so in the body only', { refuses: true }],
  ['does what it is asked, but never answers', { done: true, silent: true }],
  ['says that it is done, and does it a minute later', { late: 60_000 }],
  ['answers with nothing', { spoilt: 'empty' }],
  ['answers null for everything', { spoilt: 'nulls' }],
  ['answers without fields', { spoilt: 'fieldless' }],
  ...[400, 401, 404, 451, 500, 503].map((status): [string, Partial<Misbehaviour>] => [
    `answers with status ${status}`,
    { status },
  ]),
];

const style = `
  li { display: flex; flex-wrap: wrap; align-items: center; gap: 0 15px; padding: 10px 15px }
  li > :first-child { flex: 1 12rem }
  li select { width: auto }
  .once { display: flex; align-items: center; min-height: 44px; gap: 10px }
  .once input { width: 20px; min-height: 20px }
  .link { padding: 0; color: ${look.accent}; text-decoration: underline }
`;

const script = `
  async function order(what, details) {
    const headers = { 'Content-Type': 'application/json' };
    await fetch('/sandbox/' + what, { method: 'POST', headers, body: JSON.stringify(details) });
    location.reload();
  }
  function misbehave({ operation, fault, once }) {
    order('misbehave', { operation: operation.value, ...JSON.parse(fault.value), once: once.checked });
  }
`;

const languageChoice = (member: DemoMember, userId: string) => {
  const language = languageOf({ member, memory: memoryOf(member) });
  const option = (code: Language, name: string) =>
    html`<option value="${code}" ${code === language ? 'selected' : ''}>${name}</option>`;
  return html`<select aria-label="Language of ${member.firstName}" name="${userId}" onchange="order('language', { userId: this.name, language: this.value })">
    ${option('en', 'English')}${option('es', 'Español')}
  </select>`;
};

/** What members enter to prove who they are before they have signed in. */
const proofsOf = (member: DemoMember) =>
  [
    `ZIP code ${homeOf(member).zipCode}`,
    `last four digits ${lastFourOf(member)}`,
    isInvited(member) && !userIdOf(member) && `welcome ID ${welcomeIdOf(member)}`,
    ...Object.entries(questionsOf(member)).flatMap(([key, answer]) => (key.startsWith('A') ? answer : [])),
  ]
    .filter(Boolean)
    .join(', ');

const memberRow = (member: DemoMember) => {
  const { firstName, about, memberNumber, birthDate } = member;
  const userId = userIdOf(member);
  return html`<li>
    <span>
      <b>${firstName} Sample</b> ${userId ? `(${userId})` : ''}
      <small>${about.en}</small>
      <small>Member ${memberNumber}, born ${birthDate}</small>
      <small>${proofsOf(member)}</small>
    </span>
    ${userId ? languageChoice(member, userId) : ''}
  </li>`;
};

const misbehaviourRow = ({ operation, once, ...fault }: Misbehaviour) => html`<li>
  <span>${operation === '*' ? 'Every operation' : operation} <small>${JSON.stringify(fault)}${once ? ', once' : ''}</small></span>
  <button class="link" value="${operation}" onclick="order('misbehave', { operation: this.value })">Behave again</button>
</li>`;

const cardRow = ([number, { about }]: [string, { about: string }]) =>
  html`<li><span>${number.replace(/(\d{4})(?=\d)/g, '$1 ')}</span> <small>${about}</small></li>`;

/** Lists the demo members, and can make the back ends misbehave. */
export const sandboxPage = () => {
  const ordered = misbehaviours();
  return frame(
    'The sandbox',
    html`<style>${raw(style)}</style>
      <h1>The sandbox</h1>
      <p>Every back end of the app, on this computer. <a href="/">Open the app</a></p>
      <p><a href="/sandbox/post">Letters, emails and text messages</a> that the plan has sent, codes included.</p>
      <h2>Members</h2>
      <p>Under each: what creating an account and recovery ask for, with the answers to the security questions.</p>
      <p>A member’s language counts from their next sign-in. The texts: <a href="/en/content.json">English</a>, <a href="/es/content.json">Spanish</a></p>
      <ul>${members.map(memberRow)}</ul>
      <h2>Cards</h2>
      <p>They all belong to nobody. Expiry and security code are as you like; bank accounts always pay.</p>
      <ul>${Object.entries(TEST_CARDS).map(cardRow)}</ul>
      <h2>Misbehaviour</h2>
      ${ordered.length ? html`<ul>${ordered.map(misbehaviourRow)}</ul>` : html`<p>All operations behave well.</p>`}
      <form onsubmit="event.preventDefault(); misbehave(this.elements)">
        <label for="operation">What</label>
        <select id="operation" name="operation">
          <option value="*">Every operation</option>
          ${operationNames().map(name => html`<option>${name}</option>`)}
        </select>
        <label for="fault">Does what</label>
        <select id="fault" name="fault">
          ${FAULTS.map(([words, fault]) => html`<option value="${JSON.stringify(fault)}">${words}</option>`)}
        </select>
        <label class="once"><input type="checkbox" name="once" /> Only once</label>
        <button class="main">Misbehave</button>
      </form>
      <h2>So far</h2>
      <p><a href="/sandbox/requests">Requests that came</a></p>
      <button class="link" onclick="order('reset', {})">Forget all that members did, and behave well</button>
      <script>${raw(script)}</script>`,
  );
};
