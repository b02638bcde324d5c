/*
 * Gives the Spanish titles of the films and, separately, their content in written words, with the
 * texts for a film that can't be shown. The nurse line's hours and number and the emergency number
 * are put into the written versions from the shared phones module when this module loads, so they
 * are corrected there and not in the prose.
 */
import { phones } from '../../../src/texts/phones';
import type { FilmTitles, VideoTexts } from '../../../src/texts/videos';

/**
 * These keys are not interchangeable with those of videos. The film about claims is claimsVideo
 * here and claims there, and coverageBreakdown has a title but no written version.
 */
export const filmTitles: FilmTitles = {
  onboardingVideo: 'Su plan en dos minutos',
  coverage1: 'Gaste menos en su atención',
  coverage2: 'Sus beneficios y costos',
  coverage3: 'Ahorre en sus medicinas',
  siteOfService: 'Adónde ir para atenderse',
  preventiveVsDiagnostic: '¿Chequeo o prueba?',
  maternity: 'Si espera un bebé',
  claimsVideo: 'Qué pasa con una reclamación',
  coverageBreakdown: 'Detalle de la cobertura',
};

/**
 * The written versions are template literals, so their line breaks are part of the text: one line
 * makes one statement. That is why the continuation lines start at the margin, since indenting
 * them would put spaces into the text. Write phone numbers as placeholders from phones. For
 * example, the last line of the onboardingVideo text takes the Spanish hours first and then the
 * number, with a colon between them, so hours.es has to read well after "Enfermería le orienta".
 */
export const videos: VideoTexts = {
  inWords: 'El video en palabras',
  onboardingVideo: `Muestre su tarjeta de miembro en cada consulta. Está en esta aplicación.
Los médicos de la red de su plan le cuestan menos que los demás.
Muchos chequeos y vacunas no le cuestan nada.
¿No sabe adónde ir? Enfermería le orienta ${phones.nurseLine.hours.es}: ${phones.nurseLine.number}.`,
  coverage1: `Elija médicos de la red de su plan.
Pregunte el precio antes de una prueba o una operación: esta aplicación lo calcula.
Si su vida no corre peligro, un centro de atención urgente cuesta menos que la sala de emergencias.
Pida medicinas genéricas. Hacen lo mismo y cuestan menos.`,
  coverage2: `El deducible es lo que usted paga primero, antes de que su plan comparta los costos.
Después usted paga una parte de cada factura, y su plan paga el resto.
Cuando llega a su gasto máximo de bolsillo, su plan paga toda la atención cubierta hasta el fin del año.
En “Gastos del plan” ve cuánto lleva.`,
  coverage3: `Las medicinas genéricas hacen lo mismo que las de marca y cuestan menos.
Las farmacias de la red de su plan tienen el precio más bajo.
Si toma una medicina todos los días, pida la cantidad para 90 días.
Busque su medicina en la lista del plan antes de surtir una receta nueva.`,
  siteOfService: `Para un resfriado, un sarpullido o repetir una receta, lo más rápido es una consulta por video.
Para una torcedura o fiebre por la noche, vaya a un centro de atención urgente.
Si tiene dolor en el pecho, le cuesta respirar o sangra mucho, llame al ${phones.emergency.number}.
La misma prueba puede costar menos fuera de un hospital: pregunte antes de reservar.`,
  preventiveVsDiagnostic: `Una consulta preventiva busca problemas antes de que usted los note. En la red de su plan no le cuesta nada.
Una prueba de diagnóstico busca la causa de algo que notó usted o su médico. Quizás pague una parte.
Una misma consulta puede ser las dos cosas. Pregunte a su médico qué pruebas son parte del chequeo.`,
  maternity: `Vea a su médico en cuanto lo sepa.
Las consultas de rutina antes del parto no le cuestan nada en la red de su plan.
Pregunte si el hospital y el médico están los dos en la red de su plan.
Agregue a su bebé al plan poco después de que nazca. Llámenos para saber la fecha límite.`,
  claims: `Después de una consulta, el consultorio nos envía la factura. Eso es una reclamación.
Revisamos cuánto paga su plan y le mostramos lo que queda para usted.
Una reclamación no es una factura. Pague cuando el consultorio le envíe la suya, y compare las dos.
Si no está de acuerdo con una decisión, puede apelarla.`,
  errorPageTitle: 'Este video no se puede mostrar ahora',
  errorPageText: 'En su plan no cambió nada.',
  errorPageCTA: 'Ir a la página de inicio',
  errorPageOtherVidoes: 'Otro video hecho para usted',
};
