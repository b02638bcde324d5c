import { listOf, rowsOf } from '../table';
import { type Words, words } from '../words';
import { type Danger, dangerNamed } from './danger/signs';
import { type Specialty, specialty } from './specialties';

export interface Condition {
  code: string;
  name: Words;
  /** Who treats it, starting with the most likely. */
  treatedBy: readonly Specialty[];
  /** What members call it, in both languages. */
  calls: readonly string[];
  /** Set if somebody could die of it today. */
  danger?: Danger;
  /** Only suggested to people who have mentioned it themselves. */
  isDelicate: boolean;
  /** Not an illness, but care with a price of its own. */
  isCare: boolean;
}

const PRIVATE = 'private';
const CARE = 'care';
const MENTAL_HEALTH = '12';

/**
 * What members worry about: name | in Spanish | who treats it | what people call it | the danger that it may be, or
 * "private", or "care".
 */
export const conditions: readonly Condition[] = rowsOf(`
  Chest pain | Dolor en el pecho | 303, 006 | tight chest, pressure in the chest, heart attack, infarto, ataque al corazón | emergency
  Knee pain | Dolor de rodilla | 020, 026, S01, 008 | sore knee, knee injury, torn meniscus, rodilla, me duele la rodilla
  Back pain | Dolor de espalda | 026, 020, 035, P29, 008 | backache, lower back, slipped disc, sciatica, lumbago, ciática, hernia de disco
  Shoulder pain | Dolor de hombro | 020, 026, S01 | frozen shoulder, rotator cuff, hombro congelado
  Hip pain | Dolor de cadera | 020, 026, R01 | hip replacement, cadera
  Neck pain | Dolor de cuello | 026, 035, P29 | stiff neck, cuello rígido, tortícolis
  Foot pain | Dolor de pies | 048, 020 | heel pain, bunion, ingrown toenail, juanete, uña enterrada, talón, plantar fasciitis, fascitis plantar, espolón
  Broken bone | Hueso roto | 020, 111, 303 | fracture, cast, broken arm, broken leg, yeso, fractura, brazo roto, pierna rota
  Sprain | Esguince | 111, S01, 026 | twisted ankle, sprained ankle, torcedura, tobillo
  Arthritis | Artritis | R01, 020, 008 | joint pain, swollen joints, dolor articular, articulaciones
  Osteoporosis | Osteoporosis | E03, R01, 011 | weak bones, bone density, huesos débiles
  Diabetes | Diabetes | E03, 011, 008, 032 | high blood sugar, insulin, azúcar alta, insulina
  Thyroid problems | Problemas de tiroides | E03, 011 | thyroid, goiter, tiroides, bocio
  High blood pressure | Presión arterial alta | 006, 011, 008 | hypertension, hipertensión, presión alta
  Irregular heartbeat | Latidos irregulares | 006 | palpitations, arrhythmia, racing heart, palpitaciones, arritmia
  High cholesterol | Colesterol alto | 006, 011, 008 | cholesterol, colesterol
  Varicose veins | Várices | V01 | spider veins, swollen legs, venas, piernas hinchadas
  Asthma | Asma | 024, 003, 038 | wheezing, inhaler, inhalador
  Cough | Tos | 008, 024, 111 | coughing, bronchitis, bronquitis
  Cold and flu | Resfriado y gripe | 008, 111, 216 | fever, sore throat, runny nose, covid, fiebre, dolor de garganta, gripa, strep, tonsils, amígdalas, anginas, calentura, tos y flema
  Ear infection | Infección de oído | 004, 038, 111 | earache, ear ache, ear pain, dolor de oído
  Hearing loss | Pérdida de audición | 044, 004 | can't hear, deaf, sordera, no oigo bien
  Sinus trouble | Sinusitis | 004, 003 | sinus infection, blocked nose, nariz tapada
  Allergies | Alergias | 003, 008 | hay fever, allergic, hives, food allergy, pollen, urticaria, polen
  Rash | Sarpullido | 007, 008, 111 | itchy skin, eczema, psoriasis, picazón, eccema, comezón, poison ivy, diaper rash, hiedra venenosa, rozadura
  Acne | Acné | 007 | pimples, espinillas, granos
  Skin cancer check | Revisión de lunares | 007 | mole, melanoma, lunar | care
  Hair loss | Caída del cabello | 007, E03 | bald, calvicie
  Headache | Dolor de cabeza | 015, 008 | migraine, head hurts, migraña, jaqueca
  Dizziness | Mareos | 004, 015, 008 | vertigo, vértigo
  Seizures | Convulsiones | 015 | epilepsy, epilepsia
  Memory loss | Pérdida de memoria | 015, P04 | dementia, alzheimer, forgetful, demencia, olvidos
  Numbness | Adormecimiento | 015 | tingling, neuropathy, hormigueo, neuropatía
  Trouble sleeping | Problemas para dormir | 028, 008, 064 | insomnia, can't sleep, no puedo dormir, snoring, sleep apnea, insomnio, ronquidos, apnea
  Stomach pain | Dolor de estómago | 010, 008, 111 | belly ache, tummy ache, cramps, nausea, vomiting, throwing up, diarrhea, dolor de barriga, náusea, vómito, diarrea, food poisoning, stomach flu, gastritis, intoxicación por comida
  Heartburn | Acidez | 010, 008 | acid reflux, reflujo
  Colon check | Revisión del colon | 010 | colonoscopy, colonoscopia, colon cancer | care
  Hernia | Hernia | 002 | groin lump, bulto en la ingle
  Gallstones | Cálculos biliares | 002, 010 | gallbladder, vesícula
  Kidney stones | Cálculos renales | 034, 014 | stones, piedras en el riñón
  Kidney disease | Enfermedad renal | 014, 308 | kidneys, riñones
  Bladder infection | Infección urinaria | 008, 034, 111 | uti, burning urine, burns when I pee, ardor al orinar
  Prostate trouble | Problemas de próstata | 034 | prostate, próstata
  Pregnancy | Embarazo | 016, 042 | having a baby, pregnant, pregnancy test, expecting, prenatal, birth, esperar un bebé, parto, i am pregnant, estoy embarazada, embarazada, prueba de embarazo, labor and delivery, labor, childbirth, dar a luz
  Birth control | Anticonceptivos | 016, 008 | pill, iud, contraception, píldora, diu, morning after pill, plan b, píldora del día siguiente
  Menopause | Menopausia | 016 | hot flashes, sofocos, bochornos
  Breast lump | Bulto en el seno | 016, 002, 018 | breast cancer, cáncer de mama, bolita en el seno
  Cancer | Cáncer | 018, H01 | tumor, chemotherapy, quimioterapia, leukemia, lymphoma, radiation, leucemia, linfoma, radiación, radioterapia
  Anemia | Anemia | H01, 011 | low iron, tired, cansancio, hierro bajo
  Blurry vision | Visión borrosa | 041, 019 | can't see well, nearsighted, veo mal, vista borrosa
  Cataracts | Cataratas | 019 | cloudy eye, ojo nublado
  Red eye | Ojo rojo | 041, 019, 111 | pink eye, conjunctivitis, conjuntivitis
  Toothache | Dolor de muelas | D01, D03 | tooth hurts, tooth pain, cavity, caries, diente, muela, broken tooth, lost filling, diente roto, empaste
  Crooked teeth | Dientes torcidos | D02 | braces, invisible braces, frenos
  Depression | Depresión | 064, 062, P02 | sad, depressed, hopeless, feeling down, tristeza, deprimido
  Anxiety | Ansiedad | 064, 062, P02 | panic attack, anxious, stress, worry, ataque de pánico, estrés, nervios, panic, pánico, nervous, nervioso, ocd, obsessive, toc, obsesivo
  Attention problems | Problemas de atención | C02, 062, 038 | adhd, add, hyperactive, tdah, hiperactivo
  Grief | Duelo | 064, 062 | loss, death in the family, pérdida, luto, perdí a mi mamá, perdí a mi papá, perdí a mi esposo
  Alcohol problems | Problemas con el alcohol | 065, 122 | drinking, alcoholism, alcoholismo, beber, quit drinking, drunk, borracho, alcohólico
  Drug use | Consumo de drogas | 065, 122 | opioids, addiction, quit drugs, adicción, opioides, drugs, drogas, cocaine, heroin, fentanyl, cocaína, heroína, fentanilo
  Eating disorder | Trastorno alimentario | 062, 032 | anorexia, bulimia
  Weight loss | Pérdida de peso | 032, E03, 011 | overweight, obesity, diet, sobrepeso, obesidad, bajar de peso
  Autism | Autismo | C02, 029, 038 | developmental delay, autistic, autista, retraso del desarrollo
  Speech delay | Retraso del habla | 029, 038 | late talker, stutter, tartamudez, no habla
  Cut or wound | Corte o herida | 111, 303 | stitches, bleeding, puntos, sangre
  Burn | Quemadura | 111, 303 | burned hand, quemado
  Check-up | Chequeo | 008, 011, 038 | physical, yearly exam, wellness visit, chequeo anual, examen físico, checkup, blood pressure check, annual physical, revisión médica | care
  Vaccines | Vacunas | 216, 008, 038, 700 | flu shot, shots, immunization, vacuna contra la gripe | care
  Trouble breathing | Dificultad para respirar | 303, 024 | shortness of breath, short of breath, can't breathe, choking, falta de aire, no puedo respirar, ahogo, breathing, breathe, breath, respirar, respiración | emergency
  Stroke | Derrame cerebral | 303, 015 | face drooping, slurred speech, embolia | emergency
  Overdose or poisoning | Sobredosis o intoxicación | 303 | poison, poisoned, veneno, overdose, poisoning, sobredosis, intoxicación | emergency
  Thoughts of suicide | Pensamientos de suicidio | P02, 062, 064 | suicidal, kill myself, self harm, hurt myself, want to die, suicida, matarme, hacerme daño, suicide, suicidio, kill himself, kill herself, quitarme la vida | crisis
  Sexual health | Salud sexual | 008, 016, 034 | std, sti, hiv test, chlamydia, vih, enfermedades de transmisión sexual, hiv, herpes, sífilis, syphilis, gonorrhea, gonorrea, its, safe sex | private
  Miscarriage | Aborto espontáneo | 016, 042, 064 | lost the baby, pregnancy loss, perdí al bebé, perdí a mi bebé, pérdida del embarazo
  Ending a pregnancy | Interrupción del embarazo | 016 | abortion, unwanted pregnancy, aborto, embarazo no deseado | private
  Infertility | Infertilidad | 016, 034 | fertility, ivf, trouble conceiving, fertilidad, no puedo concebir | private
  Period problems | Problemas menstruales | 016 | periods, cramps, endometriosis, pcos, fibroids, regla, menstruación, endometriosis, miomas
  Vasectomy | Vasectomía | 034 | sterilization, snip, esterilización | care
  Tubes tied | Ligadura de trompas | 016 | tubal ligation, sterilization, ligarme, esterilización | care
  Erection problems | Problemas de erección | 034, 008 | erectile dysfunction, impotence, disfunción eréctil, impotencia, penis, pene, erection, erección | private
  Tooth infection | Infección dental | D01, D03 | abscess, gum infection, absceso, flemón, muela infectada
  Missing teeth | Falta de dientes | D01, D03 | lost a tooth, no teeth, perdí un diente, sin dientes
  Animal bite | Mordedura de animal | 111, 303, 008 | dog bite, cat bite, bitten by a dog, rabies, mordida de perro, me mordió un perro, rabia
  Insect bite | Picadura de insecto | 111, 008, 003 | bee sting, tick, spider bite, bed bugs, garrapata, picadura de abeja, araña
  Concussion | Conmoción cerebral | 303, 015, S01 | head injury, hit my head, golpe en la cabeza, me pegué en la cabeza | emergency
  Bipolar disorder | Trastorno bipolar | P02, 062 | bipolar, mania, manic, mood swings, manía
  Trauma | Trauma y estrés postraumático | 062, 064, P02 | ptsd, flashbacks, nightmares, tept, pesadillas
  Schizophrenia | Esquizofrenia | P02, 121 | psychosis, hearing voices, psicosis, oír voces, psychotic
  Quitting smoking | Dejar de fumar | 008, 065, 064 | smoking, tobacco, vaping, nicotine, fumar, tabaco, cigarro, vapear, smoke, cigarettes, cigarrillos
  Lung disease | Enfermedad pulmonar | 024, 011 | copd, emphysema, epoc, enfisema
  Heart failure | Insuficiencia cardíaca | 006, 011 | weak heart, water in the legs, corazón débil
  Parkinson’s disease | Enfermedad de Parkinson | 015 | tremor, trembling hands, temblor, manos temblorosas
  Gout | Gota | R01, 008 | swollen toe, uric acid, ácido úrico
  Shingles | Culebrilla | 008, 007 | herpes zoster, zóster
  Lice | Piojos | 008, 038, 216 | nits, scabies, liendres, sarna
  Hemorrhoids | Hemorroides | 010, 008, 002 | constipation, piles, almorranas, estreñimiento
  Carpal tunnel | Túnel carpiano | 020, 015, 027 | wrist pain, hand pain, dolor de muñeca, dolor de mano
  Ringing in the ears | Zumbido en los oídos | 004, 044 | tinnitus, zumbidos
  Pneumonia | Neumonía | 024, 008, 111 | lung infection, pulmonía, infección pulmonar
  Liver disease | Enfermedad del hígado | 010, 011 | liver, hepatitis, cirrhosis, fatty liver, hígado, hígado graso, cirrosis
  Multiple sclerosis | Esclerosis múltiple | 015 | ms, em
  Glaucoma | Glaucoma | 019, 041 | eye pressure, presión en el ojo
  Appendicitis | Apendicitis | 303, 002 | appendix, burst appendix, apéndice | emergency
  Sudden loss of sight | Pérdida repentina de la vista | 303, 019 | sudden blindness, suddenly blind, went blind, ceguera repentina, no veo de repente, me quedé ciego | emergency
  Violence at home | Violencia en el hogar | 064, 062 | domestic violence, abuse, abused, rape, violencia doméstica, maltrato, abuso, violación, sexual assault, assaulted, agresión sexual, abuso sexual, he hits me, me pega, violence, violencia, abusive | violence
  Emergency | Emergencia | 303 | call 911, ambulance, dying, llamar al 911, ambulancia, muriendo | emergency
`).map(([en, es, helpers, calls, mark], index) => {
  const treatedBy = listOf(helpers).map(specialty);
  return {
    code: `K${String(index + 1).padStart(3, '0')}`,
    name: words(en, es),
    treatedBy,
    calls: listOf(calls),
    danger: mark && ![PRIVATE, CARE].includes(mark) ? dangerNamed(mark) : undefined,
    isDelicate:
      Boolean(mark && mark !== CARE) || treatedBy.some(({ category }) => category === MENTAL_HEALTH),
    isCare: mark === CARE,
  };
});

export const conditionOf = (code?: string | null) => conditions.find(condition => condition.code === code);
