interface ServiceKind {
  /** The app's name for it, which its text and its picture go by. */
  categoryName: string;
  event: string;
}

const imaging = { categoryName: 'imagingsos', event: 'IMAGING' };
const immunization = { categoryName: 'immunizationsos', event: 'IMMUNIZATION' };
const labs = { categoryName: 'labssos', event: 'LABS' };
const surgery = { categoryName: 'surgerysos', event: 'SURGERY' };
const officeVisit = { categoryName: 'officevisitsos', event: 'OFFICE VISIT' };

/** The back end tells the kinds of service apart by their texts alone. */
const KINDS: Readonly<Record<string, ServiceKind | undefined>> = {
  'Imaging - MRI, Scan or X-Ray': imaging,
  'Imágenes - Resonancia Magnética, Análisis Computarizado o Radiografía': imaging,
  Immunization: immunization,
  Inmunización: immunization,
  Labs: labs,
  'Exámenes de Laboratorio': labs,
  'Surgery (Inpatient/Outpatient)': surgery,
  'Cirugía (Hospitalaria/Ambulatoria)': surgery,
  'Office Visit By Service': officeVisit,
  'Servicios por consulta médica': officeVisit,
};

/** Undefined for kinds that the app has no page for. */
export const serviceKind = (category: string) => KINDS[category];
