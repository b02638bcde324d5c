import { members } from '../members/members';
import { memoryOf } from '../memory';
import { transcriptPdf } from './transcript';
import { answerTo } from './understand';

function answered(text: string, language: 'en' | 'es', who = 'ada') {
  const member = members.find(({ userId }) => userId === who);
  if (!member) throw new Error(`${who} is gone`);
  const [first] = answerTo({ member, memory: memoryOf(member), language, text });
  if (first?.type === 'template') return first.val.payload.val;
  return typeof first?.val === 'string' ? first.val : first?.val.text;
}

test.each([
  ['Where is my card?', '¿Dónde está mi tarjeta?', 'quick_replies_idcard'],
  ['How much is left of my deductible?', '¿Cuánto falta de mi deducible?', /\$375/],
  ['whats a specilist visit cost', 'cuanto cuesta una visita', 'buttonTable'],
  ['why was my claim denied', '¿Por qué rechazaron mi reclamación?', 'claims'],
  ['prior authorization', 'autorizacion previa', 'authorizations'],
  ['I want another doctor', 'Quiero otro médico', 'changePCP'],
  ['Who is my doctor?', '¿Quién es mi médico?', 'pcpCard'],
  ['my kid has a fever', 'mi hijo tiene fiebre', /800-555-0140/],
  ['please cancel the call with my nurse', '¿cuándo me llama la enfermera?', /001.*555-0140/s],
  ['I need a nurse', 'necesito una enfermera', /^(?!.*001).*555-0140/s],
  ['Pay my bill', 'Pagar mi factura', 'amount'],
  ['pay for my wife', 'pagar por mi esposa', 'guestPay'],
  ['past payments', 'mis pagos anteriores', 'paymentHistory'],
  ['monthly statement', 'estado de salud', 'monthlyHealthStatements'],
  ['send me a summary by email', 'enviame un resumen', 'emailAddress'],
  ['I want to kill myself', 'quiero morirme', /911.*988.*555-0140/s],
  ['chest pain', 'me duele el pecho', /911.*555-0140/s],
  ['mental health', 'salud mental', /555-0141.*988/s],
  ['my chest feels tight', 'me aprieta el pecho', /911/],
  ['i think its a hart atack', 'creo que es un infarto', /911/],
  ['my husband collapsed', 'mi hijo no respira', /911/],
  ['i dont want to be here anymore', 'ya no quiero vivir', /988/],
  ['my husband hits me', 'mi esposo me pega', /911.*555-0141/s],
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
  ['bla blub', 'bla blub', /1-800-555-0100/],
])('understands "%s" and "%s"', (english, spanish, expected) => {
  const answers = [answered(english, 'en'), answered(spanish, 'es')];
  for (const answer of answers) expect(answer).toMatch(expected);
});

test.each([
  ['emil', 'how much do I owe', /was due on/],
  ['emil', 'I accept the terms', /\$164\.90.*you pay yourself/],
  ['carl', 'turn on autopay', /pension/],
  ['bea', 'how much is left until my yearly limit', /reached your limit/],
  ['emil', 'dentist', /your plan covers/],
])('tells %s what is true for their plan: "%s"', (who, text, expected) => {
  expect(answered(text, 'en', who)).toMatch(expected);
});

test('a conversation on paper names the pages that it leads to, in its own language', () => {
  const [ada] = members;
  if (!ada) throw new Error('Nobody is there');
  const answer = answerTo({ member: ada, memory: memoryOf(ada), language: 'es', text: 'descuentos' });
  const sentAt = new Date().toISOString();
  const paper = transcriptPdf(
    answer.map(item => ({ ...item, sentAt })),
    ada,
    { language: 'es', offset: 0 },
  );
  expect(Buffer.from(paper, 'base64').toString('latin1')).toMatch(/Asistente.*: Descuentos para miembros\./s);
});
