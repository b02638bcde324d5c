import type { CareKindTexts } from '../../../src/texts/careKinds';

export const careKinds: CareKindTexts = {
  primaryCare: 'Médicos de cabecera',
  specialists: 'Especialistas',
  behavioralHealth: 'Salud mental',
  facilities: 'Hospitales, laboratorios e imágenes',
  pharmacy: 'Farmacias',
  dental: 'Dentistas',
  triageSpecialist: 'Médicos especialistas',
  vision: 'Cuidado de los ojos',
  supportServices: 'Terapia y apoyo',
  mentalHealthProfessional: 'Terapeutas y psiquiatras',
  mentalHealthFacility: 'Centros de salud mental',
  addictionTreatmentFacility: 'Centros para tratar adicciones',
  hospitalFacility: 'Hospitales',
  labTesting: 'Laboratorios y análisis',
  'x-RayImaging': 'Radiografías e imágenes',
  mentalWellBeingSupportService: 'Bienestar mental diario',
  preferredProvider: 'Médicos preferidos por su plan',
  costEstimate: 'Cuánto cuesta la atención',
};
