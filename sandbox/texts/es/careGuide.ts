import type { CareGuideTexts, PharmacyTexts } from '../../../src/texts/careGuide';
import { phones } from '../../../src/texts/phones';
import { pharmacyAddresses } from '../links';

export const behavioralhealth: CareGuideTexts = {
  bhTriageStep1ProviderCheck: 'Solo quienes también atienden por video',
  bhTriageStep1ToolTipLink: 'Atención por video',
  toolTip:
    'Hablan por teléfono o computadora, esté donde esté. No le cuesta más que una consulta en persona.',
  needHelp: '¿No sabe cuál necesita?',
  viewDefinitions: 'Qué significan estas palabras',
  glossary: 'Qué significan estas palabras',
  specialists: [
    {
      title: 'Médico especialista',
      text: 'Un médico para una parte del cuerpo o para un tipo de enfermedad.',
    },
    { title: 'Optometrista', text: 'Revisa la vista y receta lentes. No opera.' },
    { title: 'Oftalmólogo', text: 'Un médico para las enfermedades de los ojos, que también opera.' },
    { title: 'Fisioterapeuta', text: 'Ayuda a volver a moverse después de una lesión o una operación.' },
  ],
  facilities: [
    {
      title: 'Hospital',
      text: 'Para operaciones, partos y todo lo que exige una cama y cuidados día y noche.',
    },
    {
      title: 'Centro de atención urgente',
      text: 'Para lo que no puede esperar pero no es una emergencia. No hace falta cita.',
    },
    {
      title: 'Centro de imágenes',
      text: 'Hace radiografías y tomografías, a menudo por mucho menos que un hospital.',
    },
    { title: 'Laboratorio', text: 'Toma y analiza sangre y otras muestras.' },
  ],
  behavioralHealth: [
    { title: 'Terapeuta o consejero', text: 'Habla con usted de lo que le preocupa. No receta medicinas.' },
    { title: 'Psicólogo', text: 'Hace pruebas, busca la causa y la trata conversando.' },
    { title: 'Psiquiatra', text: 'Un médico para la mente, que también puede recetar medicinas.' },
    {
      title: 'Centro de tratamiento',
      text: 'Un lugar donde quedarse, o adonde ir cada día, mientras se recupera.',
    },
  ],
  whatToExpect: 'Cómo es la atención allí',
  mentalHealthProfessional:
    'Hablan en privado, casi siempre una hora, en el consultorio o por video. Los terapeutas ayudan conversando; los psiquiatras también pueden recetar medicinas.',
  mentalHealthFacility:
    'Un equipo trata la depresión, la ansiedad y otras enfermedades de la mente. Usted va durante el día, o se queda mientras necesite cuidados día y noche.',
  addictionTreatmentFacility:
    'Un equipo le ayuda a dejar el alcohol o las drogas, sin peligro desde el primer día. Usted se queda un tiempo, o va desde su casa.',
  bhTriageStep1Title: 'Ayuda para su salud mental',
  bhTriageStep1SubTitle1: 'Hable con alguien ahora o vea quién está cerca.',
  careLines: [
    {
      title: 'Hablar con un consejero',
      text: 'De día y de noche, gratis con su plan. No tiene que decir su nombre.',
      number: phones.counselors.number,
      event: 'COUNSELOR_LINE',
    },
    {
      title: 'Ayuda con el alcohol y las drogas',
      text: 'Para usted o alguien cercano. Encuentran un lugar con cupo.',
      number: phones.addictionHelp.number,
      event: 'ADDICTION_LINE',
    },
  ],
  conditionTitle: 'Quién trata “[condition]”',
  conditionText: 'Su médico le conoce y suele ser el mejor comienzo. Estos especialistas también lo tratan.',
  conditionUnknown: 'No sabemos quién trata esto. Pregunte a su médico o llame a nuestras enfermeras.',
  callNurse: 'Pregunte a una enfermera, día y noche',
  nurseNumber: phones.nurseLine.number,
};

export const pharmacy: PharmacyTexts = {
  ...pharmacyAddresses,
  byMailOrSpecial:
    'Estas medicinas llegan a su casa. Su médico envía la receta y la farmacia del plan le llama antes de la primera entrega.',
  pharmacyResourcesText: 'Precios, renovaciones y medicinas cubiertas:',
  pharmacyResources: 'Ayuda con las medicinas',
  specialtyTitle: 'Farmacias especializadas',
  rxMatSpecialtyCVSSpecialtyHemophilia: 'Medicinas para la hemofilia',
  rxMatSpecialtyCVSCaremark: 'Otras medicinas especializadas',
  rxMatSpecialtyLine12GenoaHealthCare: 'Medicinas para la salud mental',
  homeDeliveryTitle: 'Medicinas por correo postal',
  homeDeliveryStart: 'Pedir medicinas por correo postal',
  homeDeliveryNote:
    'La primera entrega tarda hasta diez días. Pida a su médico una cantidad pequeña en una farmacia cercana hasta entonces.',
};
