/*
 * Reads a table of care paths, such as a knee replacement with its visits, scans and operation,
 * into objects when the module loads. pathsIn finds the rows that begin a path and gathers the
 * rows below each, and serviceIn turns every one of those into a service with its procedures and
 * specialties. Ids are derived from the position in the table, so its order is part of the data.
 * Other code finds a path by its id with carePathOf.
 */
import { listOf, rowsOf } from '../../table';
import { type Words, words } from '../../words';
import { type Procedure, procedureOf } from '../procedures';
import { type Specialty, specialty } from '../specialties';

/** The app recognises the categories by these texts. */
export const pathCategories = {
  imaging: words(
    'Imaging - MRI, Scan or X-Ray',
    'Imágenes - Resonancia Magnética, Análisis Computarizado o Radiografía',
  ),
  immunization: words('Immunization', 'Inmunización'),
  labs: words('Labs', 'Exámenes de Laboratorio'),
  surgery: words('Surgery (Inpatient/Outpatient)', 'Cirugía (Hospitalaria/Ambulatoria)'),
  visit: words('Office Visit By Service', 'Servicios por consulta médica'),
};

/**
 * Taken from the keys above, so a category can't exist without its texts.
 */
type PathCategory = keyof typeof pathCategories;

/**
 * One step of a care path, for which the member chooses a provider.
 */
export interface PathService {
  /** Identifies the service within its path. */
  claimNumber: string;
  name: Words;
  /** The procedures, and how often each is done. */
  work: readonly { procedure: Procedure; times: number }[];
  /**
   * A provider needs just one of these specialties, not all of them.
   */
  by: readonly Specialty[];
}

/**
 * A kind of care with the services that belong to it.
 */
export interface CarePath {
  id: string;
  /**
   * The key of the category, not the text that the app recognises.
   */
  category: PathCategory;
  /** The part of the body, if the category asks for it. */
  area?: Words;
  name: Words;
  /**
   * The order counts: prices are calculated from first to last, and earlier services use up the
   * deductible for later ones.
   */
  services: readonly PathService[];
}

/**
 * The keys are what the second cell of a path's row contains. An empty cell finds nothing, so the
 * path has no area.
 */
const areas: Readonly<Record<string, Words>> = {
  knee: words('Knee', 'Rodilla'),
  hip: words('Hip', 'Cadera'),
  belly: words('Stomach and inner organs', 'Estómago y órganos internos'),
  eyes: words('Eyes', 'Ojos'),
  birth: words('Pregnancy and birth', 'Embarazo y parto'),
  head: words('Head', 'Cabeza'),
  chest: words('Chest', 'Tórax'),
  back: words('Back', 'Espalda'),
};

/** "10310 x 2" is done twice. */
const workIn = (cell = '') =>
  listOf(cell).map(part => {
    // "40100 x 12" gives the code 40100 and 12 times. A code alone leaves "times" undefined, which
    // counts as 1 below. The spaces around the x are part of the separator.
    const [code = '', times] = part.split(' x ');
    const procedure = procedureOf(code);
    // The table is read while the module loads, so a mistyped code stops the start instead of
    // showing up later as a missing price.
    if (!procedure) throw new Error(`No procedure ${code}`);
    return { procedure, times: Number(times ?? 1) };
  });

/** Lines that start with a category begin a new path. Those below are its services. */
const TABLE = `
  surgery | knee | Knee replacement | Reemplazo de rodilla
  > First visit and planning | Primera consulta y planificación | 10310, 10320 | 020
  > X-ray and MRI of the knee | Radiografía y resonancia de la rodilla | 30410 | 501
  > The operation | La operación | 50910 | 301
  > Physical therapy | Fisioterapia | 40100 x 12 | 026
  surgery | knee | Knee arthroscopy | Artroscopia de rodilla
  > First visit | Primera consulta | 10310 | 020
  > The operation | La operación | 50900 | 304, 301
  > Physical therapy | Fisioterapia | 40100 x 6 | 026
  surgery | hip | Hip replacement | Reemplazo de cadera
  > First visit and planning | Primera consulta y planificación | 10310, 10320 | 020
  > The operation | La operación | 50920 | 301
  > Physical therapy | Fisioterapia | 40100 x 10 | 026
  surgery | belly | Gallbladder removal | Extracción de la vesícula
  > First visit | Primera consulta | 10310 | 002
  > CT scan | Tomografía | 30520 | 501
  > The operation | La operación | 50930 | 301, 304
  surgery | belly | Hernia repair | Operación de hernia
  > First visit | Primera consulta | 10310 | 002
  > The operation | La operación | 50940 | 304, 301
  surgery | eyes | Cataract surgery | Cirugía de cataratas
  > First visit | Primera consulta | 10310 | 019
  > The operation | La operación | 50970 | 304
  surgery | birth | Having a baby | Tener un bebé
  > Visits during pregnancy | Consultas durante el embarazo | 10350 x 9 | 016
  > Ultrasounds | Ecografías | 30610 x 2 | 501
  > The birth | El parto | 50960 | 301
  > Baby’s first check-up | Primer chequeo del bebé | 10210 | 038
  imaging | knee | MRI of the knee | Resonancia de la rodilla
  > The scan | El estudio | 30410 | 501
  imaging | back | MRI of the back | Resonancia de la espalda
  > The scan | El estudio | 30420 | 501
  imaging | head | MRI of the head | Resonancia de la cabeza
  > The scan | El estudio | 30430 | 501
  imaging | chest | Chest X-ray | Radiografía de tórax
  > The X-ray | La radiografía | 30120 | 501, 111
  labs | | Yearly blood tests | Análisis de sangre anuales
  > Blood tests | Análisis de sangre | 20110, 20140, 20150 | 401
  labs | | Genetic test | Prueba genética
  > First visit | Primera consulta | 10310 | G04
  > The test | La prueba | 20990 | G04
  immunization | | Flu and shingles vaccines | Vacunas contra la gripe y el herpes zóster
  > Both vaccines | Ambas vacunas | 60010, 60020 | 216, 700
  visit | | Back pain with therapy | Dolor de espalda con terapia
  > Visit | Consulta | 10200 | 008, 011
  > Physical therapy | Fisioterapia | 40100 x 6 | 026
  visit | | Talk therapy, ten sessions | Psicoterapia, diez sesiones
  > Sessions | Sesiones | 40200 x 10 | 064, 062
`;

/**
 * Narrows the type as well, so that pathsIn can use the cell as a category without a cast.
 */
const isCategory = (text: string): text is PathCategory => text in pathCategories;

/**
 * Takes the cells in the order of the table. The first one still has its "> ", which must not show
 * in the name.
 */
const serviceIn = ([en = '', es, work, by]: string[], claimNumber: string): PathService => ({
  claimNumber,
  name: words(en.replace('> ', ''), es),
  work: workIn(work),
  by: listOf(by).map(specialty),
});

function pathsIn(table: string): CarePath[] {
  const rows = rowsOf(table);
  const isService = ([first = '']: string[]) => first.startsWith('>');
  return rows.flatMap((row, place) => {
    const [category = '', area = '', en, es] = row;
    // Services are skipped here, since the path above them collects them.
    if (isService(row) || !isCategory(category)) return [];
    // The position counts services too. "Knee arthroscopy" comes five rows after "Knee
    // replacement", so its number is five higher. A row added in between changes the ids of all
    // paths below it, and with them the claim numbers by which choices are stored.
    const id = `SET${100 + place}`;
    // The next row that isn't a service ends this path.
    const end = rows.findIndex((other, index) => index > place && !isService(other));
    // The last path has no row after it that begins another, so findIndex gives -1. Passed to
    // slice, that would cut off the last service, while undefined takes everything to the end.
    const services = rows.slice(place + 1, end < 0 ? undefined : end);
    return {
      id,
      category,
      area: areas[area],
      name: words(en, es),
      services: services.map((service, index) => serviceIn(service, `${id}-${index + 1}`)),
    };
  });
}

export const carePaths: readonly CarePath[] = pathsIn(TABLE);

/**
 * Accepts whatever a request contains: a value that isn't the id of a path gives undefined.
 */
export const carePathOf = (id: unknown) => carePaths.find(path => path.id === id);
