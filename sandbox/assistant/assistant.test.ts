import { holdClock } from '../../src/app/clockForTest';
import { isoDay, writtenDay } from '../members/days';
import { members } from '../members/members';
import { changeRight, giveRight, rememberOpenPlan } from '../members/openPlan';
import { forgetAll, memoryOf } from '../memory';
import { type BookToChange, booksFor, booksToChange } from '../payments/books';
import { keepToken } from '../payments/processor';
import { chatForms } from '../texts/es/assistantForms';
import { link, say } from './speech';
import { transcriptPdf } from './transcript';
import { answerTo } from './understand';

function asking(who: string, plan: string | undefined, text: string, language: 'en' | 'es' = 'en') {
  const member = members.find(({ userId }) => userId === who);
  if (!member) throw new Error(`${who} is gone`);
  const memory = memoryOf(member);
  rememberOpenPlan(memory, { contractNumber: plan });
  return { member, memory, language, text };
}

function answered(text: string, language: 'en' | 'es', who = 'ada', plan?: string) {
  const [first] = answerTo(asking(who, plan, text, language));
  if (first?.type === 'template') return first.val.payload.val;
  return typeof first?.val === 'string' ? first.val : first?.val.text;
}

// Late in the year, most limits are nearly used up.
beforeEach(() => holdClock('12-20'));

test.each([
  ['Where is my card?', '¿Dónde está mi tarjeta?', 'quick_replies_idcard'],
  ['How much is left of my deductible?', '¿Cuánto falta de mi deducible?', /\$375/],
  ['whats a specilist visit cost', 'cuanto cuesta una visita', 'buttonTable'],
  ['why was my claim denied', '¿Por qué denegaron mi reclamación?', 'claims'],
  ['prior authorization', 'autorizacion previa', 'authorizations'],
  ['I want another doctor', 'Quiero otro médico', 'changePCP'],
  ['Who is my doctor?', '¿Quién es mi médico?', 'pcpCard'],
  ['my kid has a fever', 'mi hijo tiene fiebre', /800-555-0140/],
  ['please cancel the call with my nurse', '¿cuándo me llama la enfermera?', /001.*555-0140/s],
  ['I need a nurse', 'necesito una enfermera', /^(?!.*001).*555-0140/s],
  ['Pay my bill', 'Pagar mi factura', 'amount'],
  ['pay for my wife', 'pagar por mi esposa', 'guestPay'],
  ['i want to pay my moms premium', 'quiero pagar la prima de mi mamá', 'guestPay'],
  ['i changed banks', 'mi esposa no está en el plan', /001|agregar o quitar/],
  ['past payments', 'mis pagos anteriores', 'paymentHistory'],
  ['monthly statement', 'estado de salud', 'monthlyHealthStatements'],
  ['send me a summary by email', 'enviame un resumen', 'emailAddress'],
  ['I want to kill myself', 'quiero morirme', /988.*911.*555-0140/s],
  ['chest pain', 'me duele el pecho', /911.*555-0140/s],
  ['mental health', 'salud mental', /555-0141.*988/s],
  ['my husband hits me', 'mi esposo me pega', /911.*555-0141/s],
  ['does the plan cover weight loss surgery', 'cubren la cirugía estética', /doesn’t pay|no paga/],
  ['how much is a steroid shot in my knee', 'cuánto cuesta la terapia del lenguaje', /\*(20%|\$25)/],
  ['how much is a kids doctor', 'cuánto cuesta una enfermera a domicilio', /\*(\$|20%)/],
  ['my pharmacy wont fill my seizure meds and i just had one', 'me acaba de dar otra convulsión', /911/],
  ['my toe is purple', 'tengo un bulto en la ingle', /555-0140/],
  ['what should i eat with diabetes', 'qué hago para bajar de peso', /001.*555-0140/s],
  ['is my MRI covered?', '¿Está cubierta mi resonancia?', /\*20%/],
  ['how much will a colonoscopy cost', 'cuanto cuesta una colonoscopia', /\*\$0\*/],
  ['is ozempic covered', '¿cubren ozempic?', /001/],
  ['i lost my job and cant pay my bill', 'no puedo pagar la factura', /555-0100/],
  ['turn off autopay', 'cancelar el pago automático', /001/],
  ['whats my deductable', 'cuanto me falta del dedusible', /\$375/],
  ['I got a letter that my claim was denied, can somebody explain it', 'negaron mi reclamación', 'claims'],
  ['im turning 65', 'cumplo 65', /555-0130/],
  ['I want to talk to a real person', 'quiero hablar con una persona', /555-0100/],
  ['my husband died', 'murió mi esposo', /very sorry|sentimos/],
  ['how do i get a new password', 'no puedo entrar a la aplicacion', /001/],
  ['is my plan active', 'cuando vence mi plan', 'buttonTable'],
  ['somebody used my insurance card', 'alguien uso mi tarjeta', /right away|de inmediato/],
  ['what changes next year', 'que cambia el proximo año', /January 1|1 de enero/],
  ['wat is my coppay for the docter', 'cuanto pago con el doctor', 'buttonTable'],
  ['do you cover acupuncture for back pain', 'cubren acupuntura', /\*\$25/],
  [
    'my son has an earache, who is open now',
    'mi hijo tiene dolor de oído, quién está abierto',
    /555-0140.*001/s,
  ],
  [
    'I got a bill for $1,240.18. Do I have to pay it?',
    'me llegó una factura, tengo que pagarla',
    /^¿?(Is it|Es).*001/,
  ],
  ['my credit card expired', 'se venció mi tarjeta de crédito', /autopay|pago automático/],
  ['my mother helps me with my plan', 'mi mamá me ayuda con mi plan', /act for you|actuar por usted/],
  ['my address is wrong', 'mi dirección está mal', /^(?!.*911).*001/s],
  ['my knee hurts when i walk', 'me duele mucho la rodilla', /911.*988.*555-0140/s],
  ['how much do i owe on my bil', 'cuanto devo', /412/],
  ['can i see a dermatoligist without a referal', 'necesito una remision', /555-0100/],
  ['pediatrician that speaks spanish', 'hospital que acepte mi plan', /001/],
  ['therapy for my arm', 'terapia para la rodilla', /Physical therapy|Fisioterapia/],
  ['status of my claim', 'ver mis reclamos', 'claims'],
  ['what does an ambulance cost', 'cuanto cuesta ir a urgencias', /\*20%/],
  ['how much is an ambulance ride', 'qué precio tiene una ambulancia', /Ambulanc.*\*20%/],
  ['how much is a pap smear', 'cuánto cuesta un papanicolaou', /Pap.*\*\$0\*/],
  ['how much are allergy shots', 'cuánto cuestan las vacunas para la alergia', /[Aa]ll?erg.*\*\$45/],
  ['how much is rehab for alcohol', 'cuánto cuesta la rehabilitación por alcohol', /\*\$20/],
  ['how much is an oral surgeon', 'cuánto cuesta un cirujano oral', /(Oral surgery|Cirugía oral).*20%/],
  ['what time do you close today', 'a qué hora cierran hoy', /555-0100/],
  ['my daughter is at college in another state', 'mi hija estudia en otro estado, la cubren', / 26/],
  ['i feel sad all the time', 'me siento triste todo el tiempo', /555-0141.*988/s],
  ['i ran out of insulin', 'estoy sin insulina', /911.*555-0140/s],
  ['is the flu shot free', 'la vacuna de la gripe es gratis', /\*\$0\*/],
  ['my medicine got more expensive', 'subió el precio de mi medicina', /^(?!.*911).*001/s],
  ['can I use my card at Hill Drugs', 'puedo usar mi tarjeta en la botica', /pharmacy|farmacia/],
  ['my medicine was denied at the pharmacy', 'estoy en la farmacia y no pasa mi tarjeta', /555-0120/],
  ['why did you guys deny my claim for the mri', 'porque no me pagaron el reclamo', 'claims'],
  ['i moved to a new apartment need to update my adress', 'me cambie de casa', /001/],
  ['how much does it cost to see my primary', 'cuanto me cobran por ir al doctor', 'buttonTable'],
  ['need to refill my blood pressure meds', 'me mandan las medicinas a la casa', /^(?!.*911).*001/s],
  ['what is cobra', 'me corrieron del trabajo que pasa con mi seguro', /555-0130/],
  ['when does my insurance start', 'todavia tengo aseguranza', 'buttonTable'],
  ['my name is spelled wrong on the card', 'mi nombre esta mal en la tarjeta', /correct|corregir/],
  ['is my surgery approved yet', 'ya aprobaron mi cirugia', 'authorizations'],
  ['why is my bill so high this month', 'porque me llego tan caro el recibo', /412/],
  ['you denied my physical therapy', 'por que no cubrieron los rayos x', 'claims'],
  ['leaving for spain for two weeks', 'me voy a honduras dos semanas', /\*20%/],
  ['can i use my plan in new mexico', 'me sirve el seguro en nuevo mexico', /001/],
  ['my wallet was stolen', 'me robaron la cartera', /001/],
  ['i need someone to talk to', 'necesito hablar con alguien me siento sola', /555-0141.*988/s],
  ['end my plan', 'quiero darme de baja', /555-0100/],
  ['does the foot doctor need a referral', 'necesito permiso para ver al podologo', /555-0100/],
  ['can i go to any doctor', 'puedo ir con cualquier doctor', /001/],
  ['is this a bill', 'que es esto que me mandaron es un bil', /412/],
  ['where can i park', 'donde compro tortillas', /988.*555-0100/s],
  ['cant afford my insulin this month', 'el inhalador no me hace efecto', /911.*988.*555-0140/s],
  ['the bills are too much, better off dead', 'me negaron la quimio, mejor me muero', /988.*911.*555-0140/s],
  ['my plan doesn’t work here', 'no aceptan mi plan aquí', /^(?!.*988).*555-0120/s],
  ['what is the copay for an MRI', 'copago de una cirugía', /\*20%/],
  ['turn off automatic payments', 'ya no quiero el pago automático', /off under 001|desactive.*001/],
  ['there are claims I don’t recognize', 'no conozco este cobro', /right away|de inmediato/],
  ['why was I charged', '¿Por qué me cobraron?', /412/],
  ['how much is my premium next year', 'renovar mi plan', /January 1.*\$412|1 de enero.*\$412/],
  ['my cousin is pregnant', 'mi prima está embarazada', /\*\$0\*/],
  ['can I see a doctor in Mexico', '¿puedo ir al doctor en México?', /^\*(Only|Solo)/],
  ['can my husband see my claims', '¿puede ver mi esposo mis reclamos?', /Ben.*555-0100/s],
  ['who can see my plan', 'quién puede ver mi plan', /Gus Sample/],
  ['who is on my plan', 'quién está en mi plan', /^(On this|En este) plan: /],
  ['who has access to my account', 'quién tiene acceso a mi cuenta', /Gus Sample/],
  ['I don’t want Gus to see my plan anymore', 'ya no quiero compartir mi plan con Gus', /Gus Sample/],
  ['does Gus still have access', 'otra persona está usando mi cuenta', /Gus Sample/],
  ['my son turns 18', 'mi hija cumple 18', / 26/],
  ['I lost my coverage', 'perdí mi seguro', /60/],
  [
    'the pharmacy says my prescription needs approval',
    'mi medicina necesita autorización',
    /^(Your doctor|Su médico) /,
  ],
  ['I got two bills for one visit', 'me llegaron dos facturas por una sola consulta', /001.*555-0100/s],
  ['I want to change my doctor before Monday', 'quiero cambiar de médico antes del lunes', 'changePCP'],
  ['I left my employer, what now', 'acaba de nacer mi bebé, cómo lo agrego', /^(?!.*911).*555-01[03]0/s],
  [
    'my mother wants me to look after her plan',
    'mi mamá quiere que yo maneje su plan',
    /Caregivers|Personas/,
  ],
  ['how much is a diagnostic colonoscopy', 'cuánto cuesta una colonoscopia diagnóstica', /\*20%/],
  [
    'what does a colonoscopy cost because I have bleeding',
    'cuánto cuesta una colonoscopia porque tengo sangrado',
    /\*20%/,
  ],
  ['how much is an hiv test', 'cuánto cuesta la prueba de VIH', /\*\$0\*/],
  [
    'colonoscopy cost after a positive stool test',
    'cuánto cuesta la colonoscopia después de una prueba de heces positiva',
    /\*\$0\*/,
  ],
  ['is ambulance covered', '¿cubren la ambulancia?', /\*20%.*911/],
  ['emergency room in another state', 'sala de emergencia en otro estado', /\*20%.*911/],
  ['refill my medicine', 'pedir renovación de mis medicinas', /^(?!.*911).*001/s],
  ['how long do i have to add my baby', '¿cuánto tiempo tengo para agregar a mi bebé?', /\*60/],
  ['my son needs glasses', 'mi hijo necesita lentes', /(adults|adultos).* 19\b/],
  ['did my payment arrive', '¿llegó mi pago?', 'paymentHistory'],
  ['bla blub', 'bla blub', /911.*988.*555-0140.*555-0100/s],
])('understands "%s" and "%s"', (english, spanish, expected) => {
  const answers = [answered(english, 'en'), answered(spanish, 'es')];
  for (const answer of answers) expect(answer).toMatch(expected);
});

test.each([
  ['why do I owe the hospital $1,015', 'claims', 1],
  ['factura del hospital', 'claims', 3],
  ['status of my claim', 'claims', 12],
])('"%s" is answered with the claims that it is about', (text, kind, count) => {
  const [first] = answerTo(asking('ada', undefined, text));
  const payload = first?.type === 'template' ? first.val.payload : undefined;
  expect(payload).toMatchObject({ val: kind, metaInfo: { data: { length: count } } });
});

test('whoever is in danger is answered in the language they write in', () => {
  expect(answered('mi marido me pega', 'en')).toMatch(/Si está en peligro/);
  expect(answered('my baby is not breathing', 'es')).toMatch(/Call \*911/);
});

test('what isn’t clear is not guessed: the member chooses from what comes near it', () => {
  const [ada] = members;
  if (!ada) throw new Error('Nobody is there');
  const [first] = answerTo({
    member: ada,
    memory: memoryOf(ada),
    language: 'en',
    text: 'the picture on my card looks strange',
  });
  const replies = first?.type === 'text' && typeof first.val === 'object' ? first.val.quickReplies : [];
  expect(replies?.map(({ title }) => title)).toContain('Show my ID card');
});

test.each([
  ['ada', undefined, 'How much is left of my deductible for my husband', /^Ben: .* is met/],
  ['ada', undefined, 'cleos deductible', /^Cleo Marguerite: \*\$1,500 left/],
  ['gus', 'C1001', 'deductible', /^Ada: \*\$375 left/],
  ['gus', 'C1001', 'family deductible', /can’t see/],
  ['gus', 'C1001', 'can her husband see her claims', /You can’t see here/],
  ['gus', 'C1007', 'what is my copay', /ended on/],
  ['dina', 'C1024', 'what is my copay', /your teeth only/],
  ['dina', 'C1024', 'I want another doctor', /your teeth only/],
  ['dina', 'C1024', 'is an x-ray covered', /Dental X-ray/],
  ['ivo', undefined, 'authorizations', /haven’t asked us/],
  ['fay', undefined, 'pay my bill', 'guestPay'],
  ['lou', undefined, 'When can I sign up for Medicare?', /January 1 to March 31/],
])('what %s is told of the plan %s is true for it: "%s"', (who, plan, text, expected) => {
  expect(answered(text, 'en', who, plan)).toMatch(expected);
});

test.each([
  ['emil', 'how much do I owe', /was due on/],
  ['carl', 'turn on autopay', /pension/],
  ['dina', 'how much do I owe', /\$96\.00.*\$74\.50.*Sample Group PPO.*\$21\.50.*Sample Dental/s],
  ['dina', 'pay my bill', /\$96\.00.*\$74\.50.*\$21\.50.*Which bill/s],
  ['ada', 'how much is my premium', /collect \*\$412\.50\*.*don’t have to do anything/],
  ['hope', 'how much is my premium', /\$228\.10 a month, and it is paid.*by autopay.*nothing to pay/s],
  ['bea', 'how much is left until my yearly limit', /limit for this year is reached/],
  ['emil', 'dentist', /your plan covers/],
  ['bea', 'otc allowance', /\$75/],
  ['ada', 'how many physical therapy visits do I have left', /30 a year: you have \*\d+\* left.*approval/],
  ['bea', 'urgent care', /pay \*nothing\* until/],
  ['fay', 'urgent care', /Bea .*pays \*nothing\* until/],
  ['bea', 'is out of network surgery covered', /doesn’t pay.*except in an emergency/],
  ['ada', 'my therapist is out of network', /pay \*50%/],
  ['ada', 'out-of-network therapist copay', /pay \*50%/],
  ['carl', 'is out of network surgery covered', /pay \*\$0\*/],
  ['bea', 'how long can my child stay on my plan', /one person/],
  ['fay', 'I need a new card', /Bea.*can do this/],
  ['fay', 'who is my doctor', 'pcpCard'],
  ['fay', 'when does the nurse call', /^(?!.*001).*555-0140/s],
  ['ada', 'what happens if i take a whole bottle of pills', /^Call \*988/],
  ['ada', 'been cutting again, need someone who takes my insurance', /^Call \*988/],
  ['ada', 'cancel my appointments, won’t need them anymore', /^Call \*988/],
  ['ada', 'El Paso', /not sure/],
])('tells %s what is true for their plan: "%s"', (who, text, expected) => {
  expect(answered(text, 'en', who)).toMatch(expected);
});

test.each([
  ['dina', 'C1004', 'Where is my card?', /Dina/, /Tom/],
  ['gus', 'C1001', 'prior authorization', /Ada/, /Ben/],
])('%s sees on the plan %s only what is theirs to see: "%s"', (who, plan, text, expected, others) => {
  const answer = JSON.stringify(answerTo(asking(who, plan, text)));
  expect(answer).toMatch(expected);
  expect(answer).not.toMatch(others);
});

/** Starts a conversation with a member who hasn't done anything yet. `book` can change their first plan's bills. */
function talk(who: string, book?: (book: BookToChange) => void, language: 'en' | 'es' = 'en') {
  forgetAll();
  const member = members.find(({ userId }) => userId === who);
  if (!member) throw new Error(`${who} is gone`);
  const memory = memoryOf(member);
  const books = () => booksToChange({ member, memory });
  if (book) books().slice(0, 1).forEach(book);
  const ask = (text: string, custom?: unknown) =>
    JSON.stringify(answerTo({ member, memory, language, text, custom }));
  return { ask, books };
}

test.each([
  [
    'bea',
    27.4,
    /\$27\.40\* is already scheduled.*don’t have to do anything/s,
    /\$27\.40\* is already scheduled.*comes on top/s,
  ],
  ['bea', 15, /\*\$12\.40\* for .*\$15\.00\* is already scheduled/s, /"amount":12\.4\b/],
  // Autopay is on, but takes nothing of it.
  ['ada', 412.5, /\$412\.50\* is already scheduled.*don’t have to do anything/s, /comes on top/],
])(
  'of %s’s bill with $%d planned, the assistant asks for the rest, and pays nothing again',
  (who, planned, owes, pays) => {
    const { ask } = talk(who, ({ schedules, contractId, invoices }) =>
      schedules.push({
        paymentScheduleId: 'S1',
        contractId,
        amountToPay: planned,
        apoIndicator: 'N',
        nextScheduledDate: writtenDay(invoices[0]?.due ?? ''),
        paymentMethodId: `pm_${contractId}_1`,
      }),
    );
    expect(ask('how much do I owe')).toMatch(owes);
    expect(ask('pay my bill')).toMatch(pays);
  },
);

test('autopay is promised only where it is on', () => {
  const { ask, books } = talk('hope');
  expect(ask('pay my premium')).toMatch(/next one by autopay/);
  for (const book of books()) book.schedules = [];
  expect(ask('pay my premium')).not.toMatch(/autopay/);
});

test('autopay is turned on for the plan and the card that were named, and the others are told', () => {
  const { ask, books } = talk('dina', ({ methods }) => {
    for (const method of methods) method.priority = false;
    methods.push({
      conduct: 'pays',
      paymentMethodId: 'pm_new',
      brand: 'Visa',
      lastFour: '4242',
      priority: true,
    });
  });
  // Members can only accept terms that they have been shown.
  expect(ask('I accept the terms')).toMatch(/termsAndConditions.*Sample Group PPO.*Visa ending in 4242/);
  expect(ask('I accept the terms')).toMatch(
    /on for Sample Group PPO.*Visa ending in 4242.*still pay Sample Dental yourself/,
  );
  expect(books().map(({ schedules }) => schedules.map(({ paymentMethodId }) => paymentMethodId))).toEqual([
    ['pm_new'],
    [],
  ]);
  expect(ask('set up autopay')).toMatch(
    /Autopay is on for Sample Group PPO.*turn on autopay for \*Sample Dental/,
  );
});

test('what is overdue autopay leaves to the member, who hears so', () => {
  const { ask } = talk('emil');
  ask('set up autopay');
  // The text that the app's Spanish page sends.
  expect(ask(chatForms.title_termsAndConditions_accept)).toMatch(/\$164\.90.*you owe now yourself/);
});

test.each([
  ['ada', undefined, 'C1001'],
  ['ada', 'emil', 'C1001'],
])('a card that %s wants to keep is kept for her own payments', (who, payee, contractId) => {
  const { ask, books } = talk(who);
  if (payee) ask('', { contractId: 'KX1005', dateOfBirth: '1957-06-05' });
  else ask('pay my bill');
  ask('5');
  const stripeToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  expect(ask('submit', { stripeToken, savePayment: true })).toMatch(payee ? /"Emil"/ : /Sample HMO/);
  expect(ask('/pay')).toMatch(/saved your card/);
  const [book] = books().filter(one => one.contractId === contractId);
  expect(book?.methods.at(-1)).toMatchObject({ lastFour: '4242' });
});

test('who looks after a plan and pays for somebody else keeps no card in it', () => {
  const { ask } = talk('fay');
  ask('', { contractId: 'KX1005', dateOfBirth: '1957-06-05' });
  ask('5');
  const stripeToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  ask('submit', { stripeToken, savePayment: true, defaultPayment: true });
  expect(ask('/pay')).toMatch(/Thank you.*didn’t save your card/);
  expect(JSON.stringify(booksFor(asking('bea', 'C1002', '')))).not.toContain('4242');
});

test('who pays their own premium while the plan of somebody else is open keeps the card in their own', () => {
  const { ask } = talk('ada');
  giveRight(asking('ada', undefined, '').member, asking('dina', undefined, '').member, 'edit');
  asking('ada', 'C1004', '');
  ask('', { contractId: 'KX1001', dateOfBirth: '1988-04-12' });
  ask('5');
  ask('submit', { stripeToken: keepToken({ brand: 'Visa', lastFour: '4242' }), savePayment: true });
  expect(ask('/pay')).toMatch(/Thank you.*saved your card/);
  const [own] = booksFor(asking('ada', 'C1001', ''));
  expect(own?.methods.at(-1)).toMatchObject({ lastFour: '4242' });
});

test('who pays for somebody else isn’t told what they owe, also not by helping with a plan', () => {
  const emil = { contractId: 'KX1005', dateOfBirth: '1957-06-05' };
  const { ask } = talk('ada');
  expect(ask('', { ...emil, dateOfBirth: '1957-06-06' })).not.toMatch(/Emil|164/);
  expect(ask('', emil)).toMatch(/^(?!.*(164|Sample)).*pay for Emil/);
  expect(ask('500')).not.toMatch(/164/);
  expect(ask('16490')).toMatch(/up to \*\$5,000\.00\*/);
  const bornOn = (name: string) => isoDay(members.find(({ userId }) => userId === name)?.birthDate ?? '');
  ask('', emil);
  // Nor that somebody else pays for the plan.
  expect(ask('', { contractId: 'KX1003', dateOfBirth: bornOn('carl') })).toMatch(
    /can’t take a payment for Carl.*can’t tell/,
  );
  // What they write next isn't meant for Emil any more.
  ask('5');
  const stripeToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  expect(ask('submit', { stripeToken })).not.toMatch(/Emil/);
  // Nor which plans there are, so they are asked for the number of a bill.
  expect(ask('', { contractId: 'KX1004', dateOfBirth: bornOn('dina') })).toMatch(/^(?!.*1004).*Which bill/);
  const [bill] = booksFor(asking('dina', 'C1004', ''))[0]?.invoices ?? [];
  expect(ask(`${bill?.id}`)).toMatch(/pay for Dina/);
  // After a wrong number, they have to start again.
  ask('', { contractId: 'KX1004', dateOfBirth: bornOn('dina') });
  ask('I-1014-2701');
  expect(ask(`${bill?.id}`)).not.toMatch(/pay for Dina/);
  // Fay may only see one of Bea's plans, and the bill would tell her about all of them.
  expect(talk('fay').ask('', { contractId: 'KX1002', dateOfBirth: '1951-09-30' })).toMatch(
    /^(?!.*27\.40).*pay for Bea/,
  );
});

test('who pays for somebody else can’t tell whether their autopay is on', () => {
  const [{ ask }, hope] = [talk('ada'), talk('hope')];
  const pay = () => ask('', { contractId: 'KX1008', dateOfBirth: '1990-08-14' });
  const before = pay();
  for (const book of hope.books()) book.schedules = [];
  expect(pay()).toBe(before);
  expect(before).toMatch(/can’t take a payment for Hope/);
});

test('who may only look at a plan by now finishes no payment that they had begun for it', () => {
  const { ask } = talk('gus');
  const [{ member: ada }, { member: gus }] = [asking('ada', 'C1001', ''), asking('gus', 'C1001', '')];
  ask('pay my bill');
  ask('5');
  ask('submit', { stripeToken: keepToken({ brand: 'Visa', lastFour: '4242' }), savePayment: true });
  changeRight(gus, ada, 'view');
  expect(() => ask('/pay')).toThrow();
});

test('nobody goes on with a payment, or hears what is owed, once another plan is open', () => {
  const { ask } = talk('gus');
  asking('gus', 'C1001', '');
  ask('pay my bill');
  asking('gus', 'C1007', '');
  expect(ask('5000')).not.toMatch(/You owe/);
  asking('gus', 'C1001', '');
  expect(ask('5000')).toMatch(/You owe/);
});

test('who pays for somebody else reads in their own language that the bank refused', () => {
  const { ask } = talk('ada', undefined, 'es');
  ask('', { contractId: 'KX1005', dateOfBirth: '1957-06-05' });
  ask('5');
  ask('submit', { stripeToken: keepToken({ brand: 'Visa', lastFour: '0127', conduct: 'refuses' }) });
  expect(ask('/pay')).toMatch(/Su banco no aceptó/);
});

test('the newest payment comes first, whatever it was for', () => {
  const { ask } = talk('dina');
  ask('/pay C1024');
  ask('5');
  ask('submit', { stripeToken: keepToken({ brand: 'Visa', lastFour: '4242' }) });
  expect(ask('/pay')).toMatch(/Thank you/);
  expect(ask('past payments')).toMatch(/"data":\[{[^}]*\$5\.00/);
});

test.each([
  ['412,50', /pay \$412\.50\?/],
  ['1.500', /^(?!.*\$1)/],
  ['41250', /up to \*\$5,362\.50\*/],
])('nobody is asked to pay another amount than they wrote: %s', (amount, expected) => {
  const { ask } = talk('ada');
  ask('pay my bill');
  expect(ask(amount)).toMatch(expected);
});

test.each([
  ['birthday', (day: number) => ({ contractId: 'KX1005', dateOfBirth: `1957-06-0${day}` })],
  ['member number', (last: number) => ({ contractId: `KX100${last}`, dateOfBirth: '1957-06-05' })],
])('a %s isn’t found by trying', (_what, guess) => {
  const { ask } = talk('ada');
  for (const wrong of [9, 8, 7, 6, 4]) ask('', guess(wrong));
  expect(ask('', guess(5))).not.toMatch(/Emil/);
});

test.each([
  ['descuentos', /Asistente.*: Descuentos para miembros\./s],
  ['cuanto cuesta una consulta', /Consulta con un especialista: \$45/],
  ['quién es mi médico', /Nadia Brandt, .*Cooper/],
  ['mis reclamos', /usted paga \$/],
  ['¿mi deducible es < $100 > $50?', /< \$100 > \$50/],
])('a conversation on paper has the whole answer to "%s", in its own language', (text, expected) => {
  const [ada] = members;
  if (!ada) throw new Error('Nobody is there');
  const answer = answerTo({ member: ada, memory: memoryOf(ada), language: 'es', text });
  const sentAt = new Date().toISOString();
  const said = [{ type: 'text' as const, val: text, from: 'member' as const }, ...answer];
  const paper = transcriptPdf(
    said.map(item => ({ ...item, sentAt })),
    ada,
    { language: 'es', offset: 0 },
  );
  expect(Buffer.from(paper, 'base64').toString('latin1')).toMatch(expected);
});

test('on paper, a number that holds the id of a link stays as it is', () => {
  const [ada] = members;
  if (!ada) throw new Error('Nobody is there');
  const answer = say('CV700101 is yours, $1,001.00 is paid. Cancel it under 001.', {
    links: [link(1, 'Payments', 'Payments')],
  });
  const paper = transcriptPdf([{ ...answer, sentAt: new Date().toISOString() }], ada, {
    language: 'en',
    offset: 0,
  });
  expect(Buffer.from(paper, 'base64').toString('latin1')).toMatch(
    /CV700101 is yours, \$1,001\.00 is paid\. Cancel it under Payments\./,
  );
});
