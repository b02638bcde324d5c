import type { EverydayWords } from '../../src/texts/benefits';

/** A line for each word of the plan, with what members call it. */
const table = (lines: string): EverydayWords[] =>
  lines
    .trim()
    .split('\n')
    .map(line => line.split(':'))
    .map(([planWord = '', words = '']) => ({
      planWord: planWord.trim(),
      words: words.split(',').map(word => word.trim()),
    }));

export const everydayWords = {
  en: table(`
    vision: glasses, eyeglasses, contact lenses, optician, optometrist
    dental: dentist, dentists, teeth, tooth, braces
    shot: vaccine, vaccines, vaccination, immunization, jab
    X-ray: xray, x ray, xrays, x-rays
    lab tests: blood test, blood tests, blood work, bloodwork, lab work
    check-up: checkup, annual exam
    pap test: pap smear
    well-child visit: pediatrician
    primary care visit: doctor visit, office visit, family doctor
    visit by video: video call, telehealth, telemedicine, virtual visit, online visit
    emergency room: ER
    mental health: therapist, psychologist, counselor, psychotherapy
    treatment for: addiction, alcoholism, detox
    pregnancy: maternity, baby, having a baby, giving birth, delivery, prenatal, prenatal care, midwife
    fertility: infertility, IVF
    surgery: operation, operations
    physical therapy: physio, physiotherapy, physical therapist
    chiropractic: chiropractor
    at home: home health, home care, home nurse
    skilled nursing: nursing home
    medicine: pills, prescription, prescriptions, medication, medications, meds, drugs, prescription drugs
    cancer: chemo, chemotherapy
    CPAP: sleep apnea
    skin doctor: dermatologist
    heart doctor: cardiologist
    eye doctor: ophthalmologist
    foot doctor: podiatrist
    kidney doctor: nephrologist
    nerve doctor: neurologist
    cancer doctor: oncologist
    stomach doctor: gastroenterologist
    bone and joint doctor: orthopedist, orthopedic surgeon
    throat doctor: ENT
    gynecologist: OB-GYN, OBGYN
  `),
  es: table(`
    vista: lentes, anteojos, gafas, lentes de contacto, óptica, optometrista
    dental: dentista, dentistas, dientes, muelas, frenillos, brackets
    vacuna: vacunas, vacunación, inyección
    vacuna contra la gripe: vacuna de la gripe, vacuna para la gripe
    radiografía: rayos x, rayos equis, placa, radiografías
    ecografía: ultrasonido, sonograma
    análisis de laboratorio: laboratorio, análisis de sangre, examen de sangre, prueba de sangre
    chequeo: examen anual, examen físico, revisión anual, revisión médica
    papanicolaou: papanicolau, citología
    control del niño sano: pediatra
    consulta con su médico: doctor, doctora, médico de cabecera
    consulta por video: videoconsulta, videollamada, telemedicina, consulta virtual
    emergencia: urgencia, urgencias
    salud mental: psicólogo, psicóloga, terapeuta, consejero, consejera
    tratamiento por consumo: adicción, adicciones, alcoholismo
    embarazo: bebé, maternidad, dar a luz, prenatal, partera, comadrona
    fertilidad: infertilidad
    cirugía: operación, operaciones
    fisioterapia: terapia física, fisioterapeuta
    quiropráctica: quiropráctico, quiropractor
    en casa: enfermera en casa, atención en casa
    centro de enfermería: asilo, hogar de ancianos
    medicina: medicinas, medicamento, medicamentos, remedio, remedios, pastillas, receta, recetas
    medicina genérica: genérico, genéricos
    cáncer: quimioterapia, quimio
    CPAP: apnea, apnea del sueño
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
  `),
};
