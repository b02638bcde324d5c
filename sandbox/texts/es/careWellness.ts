import type { CareConditionTexts, GuidelineTexts, WellnessTexts } from '../../../src/texts/careWellness';
import { discounts } from '../../members/brandOf';
import { conditionPages, wellnessPages } from '../links';
import { medicareScreeningsIn, screeningsIn } from '../screenings';

export const wellness: WellnessTexts = {
  ...wellnessPages,
  healthAndWellnessTitle: 'Cuidarse',
  sectionOneTitle: '¿Cómo anda su salud?',
  sectionOneText: 'En diez minutos de preguntas verá qué hace bien y qué le ayudaría más.',
  sectionOneUpdatedCardButtonText: 'Empezar ahora',
  sectionOneCardButtonTextCompleted: 'Ver sus resultados',
  findDoctorTitle: 'Empiece el año con un chequeo',
  findDoctorText: 'Su plan paga completa una consulta de bienestar al año.',
  findDoctorButton: 'Buscar un médico',
  dsnpTitle: 'Su plan de atención',
  dsnpBody: 'Lo que usted y su equipo acordaron.',
  dsnpCTAButton: 'Leer mi plan de atención',
  healthAndWellnessVideosTitle: 'Vale la pena verlos',
  healthAndWellnessVideosContent: 'Dos minutos cada uno.',
  guidelinesTitle: 'Chequeos recomendados',
  guidelinesFor: 'Para [name], [age] [age:año|años]. Un médico puede sugerir otros.',
  guidelinesWho: '¿De quién son los chequeos?',
  guidelinesNone: 'Pregunte a un médico qué chequeos convienen.',
  healthyLivingPlan: 'Ver su lista de cuidados',
  guidelinesLearnMore: 'Ver los puntos que dan',
  pointsTitle: 'Lo que mantiene sana a la gente',
  pointScreenings: 'Vaya a sus chequeos',
  pointCondition: 'Busque ayuda si tiene una enfermedad de largo plazo',
  pointWeight: 'Mantenga un peso sano',
  pointFood: 'Coma bien y muévase',
  pointSubstances: 'Cuidado con el alcohol y el tabaco',
  pointWellbeing: 'Cuide su salud mental',
  sectionThreeHeader: 'Siga su progreso',
  sectionThreeSubHeader: 'Pasos, sueño y peso en un solo lugar.',
  sectionThreeFirstButtonText: 'Conectar un dispositivo',
  sectionThreeSecondButtonText: 'Anotar en línea',
  sectionFourHeader: 'Programas para usted',
  sectionFourFirstProgramTitle: 'Cursos cortos',
  sectionFourFirstProgramText: 'Sobre sueño, comida y estrés, a su ritmo.',
  sectionFourFirstProgramLinkText: 'Ver qué hay',
  sectionFourSecondProgramTitle: 'Gimnasios cerca de usted',
  sectionFourSecondProgramText: 'Los miembros pagan menos, o nada.',
  sectionFourSecondProgramLinkText: 'Saber más',
  sectionFourFirstProgramTitleM: 'Programe una llamada de enfermería',
  sectionFourFirstProgramTextM: 'Sobre su atención, sus medicinas y lo que sigue.',
  sectionFourFirstProgramLinkTextM: 'Pedir una llamada',
  sectionFourSecondProgramTitleM: 'SilverSneakers',
  sectionFourSecondProgramTextM: 'Gimnasios y clases para miembros de Medicare. No le cuestan nada.',
  sectionFourSecondProgramTitleP: 'Médicos cerca de usted',
  sectionFourSecondProgramTextP: 'Encuentre a alguien para su próximo chequeo.',
  sectionFourSecondProgramLinkTextP: 'Buscar un profesional',
  sectionFourThreeProgramTitleP: 'Menos estrés',
  sectionFourThreeProgramTextP: 'Ejercicios cortos para estar en calma, con meQuilibrium.',
  sectionFourThreeProgramTitle: `Descuentos con ${discounts}`,
  sectionFourThreeProgramText: 'En lentes, alimentos frescos y deportes.',
  sectionFourThreeProgramLinkText: 'Empezar',
  sectionFourLinkText: 'Ver todos',
  sectionFiveHeader: 'Su salud mental importa',
  sectionFiveSubHeader: 'Ayuda con las preocupaciones, el sueño o una mala época.',
  sectionFiveButtonText: 'Buscar ayuda',
  newsTitle: 'Diez minutos de caminata cuentan',
  newsText: 'Lo que un paseo después de comer hace por su azúcar en la sangre.',
  newsLinkText: 'Leer el artículo',
};

const vaccines =
  'Vacunas. Pregúntele sobre: • Gripe, cada otoño • Neumonía, una vez • Culebrilla (herpes zóster), dos dosis';
const bones = 'Densidad ósea, una vez • Pregunte si necesita repetirla';

export const guidelines: GuidelineTexts = {
  rows: screeningsIn({
    childVisit: {
      description:
        'Chequeo infantil, una vez al año. Pregúntele sobre: • Vacunas • Ojos y oídos • Crecimiento y peso',
    },
    wellness: {
      description:
        'Consulta de bienestar, una vez al año. Pregúntele sobre: • La presión • Las vacunas • El sueño y las preocupaciones',
      descriptionTwo: 'Su plan la paga completa.',
    },
    breast: { description: 'Detección de cáncer de mama, cada dos años • Una mamografía dura 20 minutos' },
    cervix: { description: 'Detección de cáncer de cuello uterino, cada tres a cinco años' },
    colon: {
      description:
        'Detección de cáncer de colon. Las pruebas recomendadas incluyen: • Una prueba en casa, cada año • Una colonoscopia, cada diez años',
    },
    blood: {
      description: 'Diabetes y colesterol, cada tres años • Basta una muestra de sangre para las dos cosas',
    },
    vaccines: { description: vaccines },
    laterVaccines: { description: `${vaccines} • VRS, una vez` },
    bones: { description: bones },
  }),
};

export const guidelines2026: GuidelineTexts = {
  rows: medicareScreeningsIn({
    wellness: {
      description:
        'Consulta anual de bienestar de Medicare. Pregúntele sobre: • Sus medicinas • Las caídas y el equilibrio • La memoria y el ánimo',
      descriptionTwo: 'Su plan la paga completa.',
    },
    vaccines: { description: vaccines },
    laterVaccines: { description: `${vaccines} • VRS, una vez` },
    colon: { description: 'Detección de cáncer de colon • Una prueba en casa, cada año' },
    breast: { description: 'Detección de cáncer de mama, cada dos años' },
    bones: { description: bones },
  }),
};

export const templatePageContent: CareConditionTexts = {
  ...conditionPages,
  pageTitle: 'Salud mental',
  heroTitle: 'No tiene que pasar por esto sin ayuda',
  heroText: 'Nuestros consejeros le escuchan, de día y de noche. La llamada es gratis.',
  heroButton: 'Llamar a un consejero',
  benefitsTitle: 'Lo que su plan hace por usted',
  benefitOne: 'Sesiones con un terapeuta, en persona o por video',
  benefitTwo: 'Ayuda con el alcohol, las medicinas u otras drogas',
  benefitThree: 'Una primera consulta sin remisión',
  mentalCTATitle: 'Una enfermera que le conoce',
  mentalCTABody: 'Le ayuda por teléfono con los médicos, las medicinas y el día a día.',
  scheduleNowCTAm: 'Pedir una llamada',
  sectionThreeHeaderNew: 'Hable con una enfermera especialista',
  sectionThreeSubHeaderNew:
    'Para preocupaciones o enfermedades que duran. Una enfermera le llama cuando a usted le convenga.',
  sectionThreeButtonText: 'Pedir una cita',
  sectionFourHeader: 'Lo que sugieren los médicos',
  estimatedCost: 'Costo estimado',
  rewards: 'Recompensas',
  lastVisit: 'Última consulta',
  scheduleNow: 'Pedir una cita',
  sectionThreeHeader: 'Anote cómo se siente',
  sectionThreeSubHeader: 'Un minuto al día muestra lo que le hace bien.',
  sectionThreeFirstButtonText: 'Conectar un dispositivo',
  sectionThreeSecondButtonText: 'Anotar en línea',
  programsTitle: 'Ayuda a su alcance',
  sectionSixFirstProgramTitle: 'Lucet',
  sectionSixFirstProgramText: 'Nuestro socio para la salud mental busca con usted la ayuda adecuada.',
  sectionSixFirstProgramLinkText: 'Ir a Lucet',
  providerTitle: 'Busque a un profesional',
  providerText: 'Terapeutas, psiquiatras y centros de su red.',
  providerButton: 'Ver tipos de atención',
  sectionFiveHeader: 'Ayuda con el alcohol y las medicinas',
  sectionFiveSubHeader: 'Lecciones cortas sobre alcohol y medicinas, para usted o alguien cercano.',
  sectionFiveButtonText: 'Empezar a aprender hoy',
  sectionEightTitle: 'Duerma mejor en seis semanas',
  sectionEightText: 'Un programa con asesor, gratis para los miembros.',
  sectionEightSecondArticleLinkText: 'Ir al programa',
};
