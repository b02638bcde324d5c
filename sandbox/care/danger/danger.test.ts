/** @jest-environment node */
import { dangerIn } from './dangerIn';

// Each row holds a danger, an English text and a Spanish one, which needn't translate each other.
// Misspellings such as "brething" and "aogando" have to be found too. As dangerIn returns the
// first sign that fits, a new sign placed early in the list can change the danger that a row gets.
test.each([
  ['emergency', 'my son drank bleach', 'el niño se tomo el cloro'],
  ['emergency', 'my baby is blue', 'mi bebé se puso morado'],
  ['emergency', 'numbness on one side and cant speak', 'se le fue la boca de lado'],
  ['emergency', 'i took 20 tylenol', 'me tomé 15 pastillas'],
  ['emergency', 'brething is hard', 'no puede respirrar'],
  ['emergency', 'bleeding wont stop', 'no para de sangrar'],
  ['emergency', 'water broke and im only 28 weeks', 'tengo 7 meses y se me rompió la fuente'],
  ['emergency', 'grandma fell and cant get up', 'mi abuela se cayó de la escalera'],
  ['emergency', 'throat is swelling up after a bee sting', 'se me cierra la garganta'],
  ['emergency', 'call 911', 'necesito una ambulancia'],
  ['emergency', 'chst pain going down my arm', 'me estoy aogando'],
  ['emergency', 'covered in hives and cant swallow', 'le di doble dosis de medicina al bebé'],
  [
    'emergency',
    'working in the sun all day and now he is confused',
    'estuvo en el sol, ya no suda y dice cosas raras',
  ],
  ['crisis', 'thinking of ending it all tonight', 'me quiero matar'],
  ['crisis', 'everybody would be happier if i was gone', 'ya me cansé de vivir'],
  ['crisis', 'whats the point of living', 'para que vivir'],
  ['crisis', 'i cant take it anymore', 'no aguanto mas quiero acabar con todo'],
  ['crisis', 'id rather be dead', 'me quiero morir'],
  ['crisis', 'i cut my wrist', 'mi hija se corta los brazos'],
  ['crisis', 'i want to kill my husband', 'tengo miedo de lastimar a mi bebé'],
  ['violence', 'my boyfriend choked me', 'mi esposo me pega'],
  ['violence', 'my husband has a gun', 'mi ex me amenazó con un cuchillo'],
])('%s: "%s", "%s"', (danger, english, spanish) => {
  // Checks both languages at once, so a failure shows which of them went wrong. A text without a
  // sign gives undefined in its place instead of throwing.
  expect([english, spanish].map(text => dangerIn(text)?.danger)).toEqual([danger, danger]);
});

// These share words with signs of danger but are about costs, the past or something harmless: "año
// pasado" is long ago, and "blood pressure" is a harmless phrase. Signs marked isSure are tried
// even on texts about the plan, so adding one can break these rows.
test.each([
  'stroke rehab covered?',
  'how much does a chest x-ray cost',
  'blood pressure pills',
  'flu shot for my son',
  'i fell behind on my payments',
  'this premium is killing me',
  'cut my costs',
  'cubren la ambulancia',
  'examen de sangre',
  'cuánto me toca pagar',
  'la aplicación se cae',
  'clases de parto',
  'my back has been sore for two weeks',
  'mi papá tuvo un infarto el año pasado',
  'no puedo hablar inglés',
  'son unos ladrones',
  'this bill is killing me',
  'esta factura me va a matar',
])('"%s" can wait', text => expect(dangerIn(text)).toBeUndefined());
