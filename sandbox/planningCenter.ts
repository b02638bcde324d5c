import type { ContentItem, ContentNode } from '../src/services/member/content';
import type { Language } from '../src/services/member/session';
import type { PlanKind } from '../src/texts/law';
import { ageInStartLinks } from './texts/ageInLinks';
import { ageInData as english } from './texts/en/ageIn';
import { ageInData as spanish } from './texts/es/ageIn';

type Say = (english: string, spanish: string) => string;
type Write = (say: Say, kind: PlanKind) => ContentItem[];

const page = (name: string, ...child: ContentNode[]): ContentItem => ({
  visible: true,
  name,
  body: { child },
});
const piece = (role: string, ...child: ContentNode[]): ContentNode => ({ attr: { class: role }, child });
const words = (role: string, text: string) => piece(role, { text });
const button = (text: string, href?: string) => piece('button1', { attr: { href }, child: [{ text }] });

const header: Write = (say, kind) => [
  page(
    'header',
    words('header', say('Medicare doesn’t start by itself', 'Medicare no empieza por sí solo')),
    piece(
      'content1',
      { child: [{ text: say('Most people have to sign up.', 'Casi todos tienen que inscribirse.') }] },
      {
        text: say(
          'If you already get Social Security, it’s done for you, and your card comes by mail.',
          'Si ya recibe el Seguro Social, la inscripción se hace sola y la tarjeta le llega por correo postal.',
        ),
      },
    ),
    words(
      'subContent1',
      kind === 'employer'
        ? say(
            'Your plan from work doesn’t end by itself, either. Ask there before you give it up.',
            'Su plan del trabajo tampoco termina por sí solo. Pregunte allí antes de dejarlo.',
          )
        : say(
            'Your plan with us doesn’t end by itself, either, but a tax credit for it does. Ask us before you cancel it.',
            'Su plan con nosotros tampoco termina por sí solo, pero un crédito fiscal para pagarlo sí. Pregúntenos antes de cancelarlo.',
          ),
    ),
  ),
];

const madeEasier = (say: Say) => [
  page(
    'learn',
    words('header', say('Learn the basics', 'Conozca lo básico')),
    words(
      'content1',
      say(
        '<b>Part A</b> pays for the hospital, <b>Part B</b> for doctors, <b>Part D</b> for medicines. Most people pay nothing for Part A and a monthly premium for Part B.',
        'La <b>Parte A</b> paga el hospital; la <b>Parte B</b>, los médicos; la <b>Parte D</b>, las medicinas. Casi nadie paga por la Parte A; la Parte B tiene una prima mensual.',
      ),
    ),
    button(say('Read how it works', 'Leer cómo funciona')),
  ),
  page(
    'choose',
    words('header', say('Choose a plan', 'Elija un plan')),
    words(
      'content1',
      say(
        'Original Medicare pays about 80% of a doctor’s bill and has no limit on your share. A plan added to it, or in its place, can set one.',
        'Medicare Original paga cerca del 80% de la cuenta del médico y no pone límite a la parte que le toca a usted. Un plan adicional, o uno que lo reemplace, sí puede ponerlo.',
      ),
    ),
    button(say('See the kinds of plans', 'Ver los tipos de planes')),
  ),
  page(
    'signUp',
    words('header', say('Sign up', 'Inscríbase')),
    words(
      'content1',
      say(
        'Social Security signs you up for Parts A and B. Online it takes about ten minutes.',
        'El Seguro Social hace su inscripción en las Partes A y B. Por internet se tarda unos diez minutos.',
      ),
    ),
    button(say('Go to sign-up', 'Ir a la inscripción'), ageInStartLinks.signUpLink),
  ),
];

const advisor = (say: Say) => [
  page(
    'advisor',
    words('header', say(english.advisorTitle, spanish.advisorTitle)),
    words('content1', say(english.advisorText, spanish.advisorText)),
    words('content2', 'medicare-advisors@example.com'),
    button(ageInStartLinks.CallNumber),
  ),
];

const valuePropositions = (say: Say) => [
  page(
    'doctors',
    words('header', say('Keep your doctors', 'Conserve sus médicos')),
    words(
      'content1',
      say('See which plans they take before you choose.', 'Vea qué planes aceptan antes de elegir.'),
    ),
  ),
  page(
    'costs',
    words('header', say('Compare whole years', 'Compare años enteros')),
    words(
      'content1',
      say('Premium, visits and medicines together.', 'Prima, consultas y medicinas, todo junto.'),
    ),
  ),
  page(
    'time',
    words('header', say('Take your time', 'Tómese su tiempo')),
    words(
      'content1',
      say(
        'Your answers are saved. Continue when it suits you.',
        'Sus respuestas se guardan. Siga cuando quiera.',
      ),
    ),
  ),
];

const productSelection = (say: Say) => [
  page(
    'products',
    words('header', say('Find the plan that fits', 'Encuentre el plan que le conviene')),
    words(
      'content1',
      say(
        'Answer a few questions about your doctors and medicines to see what each plan would cost you.',
        'Unas preguntas sobre sus médicos y medicinas, y verá lo que le costaría cada plan.',
      ),
    ),
    button(say('Help me compare plans', 'Ayúdeme a comparar planes'), ageInStartLinks.shopPlansLink),
    words('subContent1', say('There’s no obligation.', 'No le compromete a nada.')),
  ),
];

const BLOCKS: Readonly<Record<string, Write>> = {
  header,
  'made-easier': madeEasier,
  advisor,
  'value-propositions': valuePropositions,
  'product-selection': productSelection,
};

/** Texts by the editors of the planning center, by the last part of their path. */
export function planningBlock(contentPath: string, language: Language, kind: PlanKind) {
  const write = BLOCKS[contentPath.split('/').at(-1) ?? ''];
  return write?.((inEnglish, inSpanish) => (language === 'es' ? inSpanish : inEnglish), kind) ?? [];
}
