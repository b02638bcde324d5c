/*
 * Builds, for English and Spanish, one list of entries that link a term of the plan to the words
 * members use for it. The entries come from two sources: tables written by hand, which table
 * parses from text, and the kinds of care, which kindsIn brings into the same shape. Both results
 * are joined in everydayWords, once, when the module loads. kindsIn takes just the name in the
 * requested language. The calls are the same list for both languages, so the English list can hold
 * Spanish calls and the other way round if the source has both.
 */
import type { Language } from '../../src/services/member/session';
import type { EverydayWords } from '../../src/texts/benefits';
import { kindNames, kindOfCare } from '../members/kindsOfCare';

/** Each line has one of the plan's terms, followed by the words that members use for it. */
const table = (lines: string): EverydayWords[] =>
  lines
    .trim()
    .split('\n')
    .map(line => line.split(':'))
    .map(([planWord = '', words = '']) => ({
      planWord: planWord.trim(),
      words: words.split(',').map(word => word.trim()),
    }));

/** People who search for a benefit don't type more words than this. */
const MOST_WORDS = 3;

/** The names that members use for each kind of care, which are the same everywhere. */
const kindsIn = (language: Language): EverydayWords[] =>
  kindNames.map(kindOfCare).map(({ name, calls }) => ({
    planWord: name[language],
    words: calls.filter(call => call.split(' ').length <= MOST_WORDS),
  }));

/**
 * Write one entry per line: the plan's term, a colon, then the words, separated by commas. "shot:
 * vaccine, vaccines" becomes planWord "shot" with the words "vaccine" and "vaccines". Indentation
 * doesn't matter, since the parts are trimmed, and capitals are kept. A second colon would cut off
 * what follows it, and a word can't contain a comma. A blank line between entries would produce an
 * entry with an empty term and one empty word. The Spanish table is not a translation of the
 * English one line by line: it has entries of its own, such as the flu vaccine, so maintain them
 * separately.
 */
const words = {
  en: table(`
    eye exam: optician, optometrist
    dental: dentist, dentists, teeth, tooth
    shot: vaccine, vaccines, vaccination, immunization, jab
    X-ray: xray, x ray, xrays, x-rays
    lab tests: blood test, blood tests, blood work, bloodwork, lab work
    check-up: checkup, annual exam
    pap test: pap smear
    primary care visit: doctor visit, office visit, family doctor, pediatrician, kids doctor, baby doctor
    visit by video: video call, telehealth, telemedicine, virtual visit, online visit
    emergency room: ER
    psychiatrist: shrink
    talk therapy: therapist, psychologist, counselor, psychotherapy, marriage counseling, couples therapy
    treatment for: addiction, alcoholism, detox
    pregnancy: maternity, baby
    visits during pregnancy: prenatal, prenatal care, midwife
    birth in a hospital: giving birth, delivery
    fertility: infertility
    surgery: operation, operations
    surgery of the hip: hip replacement
    surgery of the knee: knee replacement
    physical therapy: physio, physiotherapy, physical therapist
    at home: home health, home care, home nurse
    medicine: pills, prescription, prescriptions, medication, medications, meds, drugs, prescription drugs
    generic medicine: cheap medicine, cheaper medicine, cheaper medicines, cheaper medication, cheaper drugs
    brand-name medicine for diabetes: insulin, insulin glargine, Lantus
    brand-name medicine for blood clots: apixaban, Eliquis, blood thinner
    brand-name medicine for lung disease: tiotropium, Spiriva
    generic medicine for diabetes: metformin
    generic medicine for blood pressure: lisinopril, amlodipine
    generic medicine for cholesterol: atorvastatin, statin, statins
    generic medicine for infections: amoxicillin, antibiotic, antibiotics
    generic medicine for osteoporosis: vitamin D
    generic medicine for the thyroid: levothyroxine
    specialty medicine for arthritis: adalimumab, Humira, etanercept, Enbrel
    CPAP: sleep apnea
    implant: dental implant, tooth implant
    bone density: bone density scan, bone scan, DEXA
    sterilization for men: vasectomy
    sterilization for women: tubes tied, tubal ligation
    sleep doctor: sleep study
    skin doctor: dermatologist, mole removal, skin tag removal
    heart doctor: cardiologist, EKG, stress test
    eye doctor: ophthalmologist
    foot doctor: podiatrist
    kidney doctor: nephrologist
    speech therapy: speech therapist
    allergy doctor: allergist, allergy shots
    nerve doctor: neurologist
    cancer doctor: oncologist
    stomach doctor: gastroenterologist
    bone and joint doctor: orthopedist, orthopedic surgeon
    throat doctor: ENT
    gynecologist: OB-GYN, OBGYN, gyno
    hearing exam: hearing doctor, audiologist, hearing test
    nutrition counseling: nutritionist, dietitian
  `),
  es: table(`
    examen de la vista: óptica, optometrista
    dental: dentista, dentistas, dientes, muelas
    vacuna: vacunas, vacunación, inyección
    vacuna contra la gripe: vacuna de la gripe, vacuna para la gripe
    radiografía: rayos x, rayos equis, placa, radiografías
    ecografía: ultrasonido, sonograma
    análisis de laboratorio: laboratorio, análisis de sangre, examen de sangre, prueba de sangre
    chequeo: examen anual, examen físico, revisión anual, revisión médica
    papanicolaou: papanicolau, citología
    consulta con su médico: doctor, doctora, médico de cabecera, pediatra
    consulta por video: videoconsulta, videollamada, telemedicina, consulta virtual
    emergencia: urgencia, urgencias
    psicoterapia: psicólogo, psicóloga, terapeuta, consejero, consejera, terapia de pareja
    tratamiento por consumo: adicción, adicciones, alcoholismo
    embarazo: bebé, maternidad
    consultas durante el embarazo: prenatal, partera, comadrona
    fertilidad: infertilidad
    cirugía: operación, operaciones
    fisioterapia: terapia física, fisioterapeuta
    quiropráctico: quiropractor
    en casa: enfermera en casa, atención en casa
    medicina: medicinas, medicamento, medicamentos, remedio, remedios, pastillas, receta, recetas
    medicina genérica: genérico, genéricos, medicina barata, medicinas baratas, medicina más barata, medicinas más baratas
    medicina de marca para la diabetes: insulina, insulina glargina, Lantus
    medicina de marca para los coágulos: apixabán, Eliquis, anticoagulante
    medicina de marca para las enfermedades pulmonares: tiotropio, Spiriva
    medicina genérica para la diabetes: metformina
    medicina genérica para la presión: lisinopril, amlodipino
    medicina genérica para el colesterol: atorvastatina, estatina, estatinas
    medicina genérica para las infecciones: amoxicilina, antibiótico, antibióticos
    medicina genérica para la osteoporosis: vitamina D
    medicina genérica para la tiroides: levotiroxina
    medicina especializada para la artritis: adalimumab, Humira, etanercept, Enbrel
    CPAP: apnea, apnea del sueño
    implante: implante dental, implantes dentales
    esterilización para hombres: vasectomía
    esterilización para mujeres: ligadura de trompas, ligarme
    tratamiento de conducto: endodoncia
    medicina del sueño: estudio del sueño
    dermatología: dermatólogo, dermatóloga
    cardiología: cardiólogo, cardióloga
    oftalmología: oftalmólogo, oftalmóloga, oculista
    podiatría: podólogo, podóloga, podiatra
    neurología: neurólogo, neuróloga
    oncología: oncólogo, oncóloga
    ginecología: ginecólogo, ginecóloga
    gastroenterología: gastroenterólogo, gastroenteróloga
    ortopedia: ortopedista, traumatólogo
    otorrinolaringología: otorrino
    examen de audición: audiólogo, audióloga, prueba de audición
    consejería nutricional: nutriólogo, nutrióloga, nutricionista, dietista
  `),
};

/**
 * Entries written by hand come first, then those from the kinds of care. The lists are just
 * joined: nothing merges entries with the same planWord or removes repeated words, so a reader
 * that stops at the first match gets the one written by hand. The limit of MOST_WORDS applies to
 * the second group alone. A call of three words stays and one of four is dropped, while the entry
 * itself remains, with an empty list of words if none of its calls is short enough. A word of four
 * parts in the tables above would be kept.
 */
export const everydayWords = {
  en: [...words.en, ...kindsIn('en')],
  es: [...words.es, ...kindsIn('es')],
};
