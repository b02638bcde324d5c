import type { PlanContent, PlanContentRequest } from '../../../src/services/member/accumulators';
import type { Language } from '../../../src/services/member/session';
import type { Words } from '../claims/catalogue';

const card = (id: string, en: string, es: string): { id: string } & Words => ({ id, en, es });

const ABOUT_LIMITS = 'planbreakdowngraph-bottom';

/** By the place that asks: what the plan's editors have for it. */
const CONTENTS: Readonly<Record<string, readonly ({ id: string } & Words)[]>> = {
  'planactivitydonut-rightside': [
    card(
      'donut',
      '<p>Check-ups, vaccines and many tests cost you nothing, even before your deductible is met.</p>',
      '<p>Los chequeos, las vacunas y muchas pruebas no le cuestan nada, aunque no haya pagado su deducible.</p>',
    ),
  ],
  'planactivity-footer': [
    card(
      'card-1',
      '<h3>Pay less for the next visit</h3><p>Doctors in your network have agreed on lower prices. <a href="findCare">Find one near you</a></p>',
      '<h3>Pague menos en la próxima consulta</h3><p>Los médicos de su red tienen precios más bajos. <a href="findCare">Encuentre uno cerca</a></p>',
    ),
    card(
      'card-2',
      '<h3>Compare medicine prices</h3><p>The same medicine can cost less around the corner. <a href="https://example.com/pharmacy">See prices</a></p>',
      '<h3>Compare precios de medicinas</h3><p>La misma medicina puede costar menos a la vuelta. <a href="https://example.com/pharmacy">Ver precios</a></p>',
    ),
    card(
      'card-3',
      '<h3>Does a bill look wrong?</h3><p>First see how we decided the claim. <a href="claims">Open your claims</a></p>',
      '<h3>¿Una factura parece equivocada?</h3><p>Vea primero cómo decidimos la reclamación. <a href="claims">Abrir sus reclamaciones</a></p>',
    ),
  ],
  [ABOUT_LIMITS]: [
    card(
      'graph',
      '<p>Planning care late in the year? Your limits start over on January 1.</p>',
      '<p>¿Atención planeada para fin de año? Sus límites empiezan de nuevo el 1 de enero.</p>',
    ),
  ],
};

/** A plan that has ended, or has no limits, has nothing to start over. */
export function planContents(
  { contentPath = '', locale }: PlanContentRequest,
  startsOver: boolean,
): PlanContent[] {
  const language: Language = locale === 'en' ? 'en' : 'es';
  const place = contentPath.split('/').at(-1) ?? '';
  const contents = (place === ABOUT_LIMITS && !startsOver ? undefined : CONTENTS[place]) ?? [];
  return contents.map(({ id, ...words }) => ({ id, body: words[language] }));
}
