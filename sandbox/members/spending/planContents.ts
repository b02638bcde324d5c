import type { PlanContent, PlanContentRequest } from '../../../src/services/member/accumulators';
import type { Language } from '../../../src/services/member/session';
import type { PlanKind } from '../../../src/texts/law';
import type { Words } from '../../words';
import type { Limits } from '../planTerms';

/** What the plan's editors know about their readers. */
interface Reader {
  /** Members can't plan any care with a plan that has ended. */
  hasEnded: boolean;
  kind: PlanKind;
  limits: Limits;
}

type IsFor = (reader: Reader) => boolean;
type Card = { id: string; isFor: IsFor } & Words;

const everybody: IsFor = () => true;
const card = (id: string, en: string, es: string, isFor = everybody): Card => ({ id, en, es, isFor });

const hasNetwork: IsFor = ({ hasEnded, kind }) => !hasEnded && kind !== 'supplement';
const paysForMedicines: IsFor = reader => hasNetwork(reader) && reader.kind !== 'dental';
const hasDeductible: IsFor = ({ hasEnded, limits }) => !hasEnded && limits.deductible !== undefined;
const startsOver: IsFor = ({ hasEnded, limits }) => !hasEnded && Object.keys(limits).length > 0;

/** The editors' texts, by the place where they are shown. */
const CONTENTS: Readonly<Record<string, readonly Card[]>> = {
  'planactivitydonut-rightside': [
    card(
      'donut',
      '<p>Check-ups, vaccines and many tests cost you nothing, even before your deductible is met.</p>',
      '<p>Los chequeos, las vacunas y muchas pruebas no le cuestan nada, aunque no haya pagado su deducible.</p>',
      hasDeductible,
    ),
  ],
  'planactivity-footer': [
    card(
      'card-1',
      '<h3>Pay less for the next visit</h3><p>Doctors in your network have agreed on lower prices. <a href="findCare">Find one near you</a></p>',
      '<h3>Pague menos en la próxima consulta</h3><p>Los médicos de su red tienen precios más bajos. <a href="findCare">Encuentre uno cerca</a></p>',
      hasNetwork,
    ),
    card(
      'card-2',
      '<h3>Compare medicine prices</h3><p>The same medicine can cost less around the corner. <a href="https://example.com/pharmacy">See prices</a></p>',
      '<h3>Compare precios de medicinas</h3><p>La misma medicina puede costar menos a la vuelta. <a href="https://example.com/pharmacy">Ver precios</a></p>',
      paysForMedicines,
    ),
    card(
      'card-3',
      '<h3>Does a bill look wrong?</h3><p>First see how we decided the claim. <a href="claims">Open your claims</a></p>',
      '<h3>¿Una factura parece equivocada?</h3><p>Vea primero cómo decidimos la reclamación. <a href="claims">Abrir sus reclamaciones</a></p>',
    ),
  ],
  'planbreakdowngraph-bottom': [
    card(
      'graph',
      '<p>The limits start over every January 1.</p>',
      '<p>Los límites empiezan de nuevo cada 1 de enero.</p>',
      startsOver,
    ),
  ],
};

export function planContents(
  { contentPath = '', locale }: PlanContentRequest,
  reader: Reader,
): PlanContent[] {
  const language: Language = locale === 'en' ? 'en' : 'es';
  const cards = CONTENTS[contentPath.split('/').at(-1) ?? ''] ?? [];
  return cards.flatMap(({ id, isFor, ...words }) => (isFor(reader) ? { id, body: words[language] } : []));
}
