import { html, raw } from 'hono/html';
import { type DemoMember, members } from '../members/members';
import { postOf, type Sent, type Way } from '../post/post';
import { frame } from './frame';
import { look } from './look';

const style = `
  main { max-width: 720px }
  .people { display: flex; flex-wrap: wrap; gap: 0 20px; margin-bottom: 20px }
  .people a { display: inline-flex; align-items: center; min-height: 44px }
  h2 small { display: inline; margin-left: 5px; font: .8125rem Sarabun, system-ui, sans-serif }
  article { margin-bottom: 15px; padding: 15px 20px; border: 1px solid #e0dbd7; background: #fff }
  article header { display: flex; flex-wrap: wrap; justify-content: space-between; gap: 0 15px; color: #5d5b5a; font-size: .8125rem }
  article h3 { margin: 10px 0 5px; font-size: 1.125rem }
  article p { margin: 0; white-space: pre-line; overflow-wrap: anywhere }
  .letter { padding: 25px 30px; border-top: 4px solid ${look.accent}; box-shadow: 0 2px 6px #0002 }
  .letter h3 { font-family: "Libre Baskerville", Georgia, serif }
  .text { max-width: 400px; border-radius: 16px 16px 16px 4px; background: #eef4f9 }
`;

const WAYS: Readonly<Record<Way, string>> = { letter: 'Letter', email: 'Email', text: 'Text message' };

const timeOf = (time: number) =>
  new Date(time).toLocaleString('en-US', { timeStyle: 'short', dateStyle: 'medium' });

/** Phone numbers as people write them. */
const placeOf = (to: string) => to.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

const sentPost = ({ way, to, title, text, time }: Sent) => html`<article class="${way}">
  <header><span>${WAYS[way]} to ${placeOf(to)}</span><time>${timeOf(time)}</time></header>
  <h3>${title}</h3>
  <p>${text}</p>
</article>`;

const personsPost = (member: DemoMember) => html`<section id="${member.memberNumber}">
  <h2>${member.firstName} Sample <small>${member.memberNumber}</small></h2>
  ${postOf(member).map(sentPost)}
</section>`;

/** Everything that the plan has sent outside the app, with the latest messages and their recipients first. */
export function postPage() {
  const latest = (member: DemoMember) => postOf(member)[0]?.time ?? 0;
  const people = members.filter(latest).sort((one, other) => latest(other) - latest(one));
  return frame(
    'Post',
    html`<style>${raw(style)}</style>
      <h1>Letters, emails and text messages</h1>
      <p>What the plan has sent, codes included. Nothing leaves this computer. <a href="/sandbox">The sandbox</a></p>
      ${
        people.length
          ? html`<nav class="people" aria-label="People">${people.map(
              ({ firstName, memberNumber }) => html`<a href="#${memberNumber}">${firstName}</a>`,
            )}</nav>`
          : html`<p><b>Nothing was sent yet.</b></p>`
      }
      ${people.map(personsPost)}`,
  );
}
