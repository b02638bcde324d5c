interface ServiceKind {
  /** The app's own name for the kind, by which its text and picture are found. */
  categoryName: string;
  event: string;
}

const imaging = { categoryName: 'imagingsos', event: 'IMAGING' };
const immunization = { categoryName: 'immunizationsos', event: 'IMMUNIZATION' };
const labs = { categoryName: 'labssos', event: 'LABS' };
const surgery = { categoryName: 'surgerysos', event: 'SURGERY' };
const officeVisit = { categoryName: 'officevisitsos', event: 'OFFICE VISIT' };

/** The back end's kinds of service can only be told apart by their texts. */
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

/** Undefined for kinds without a page in the app. */
export const serviceKind = (category: string) => KINDS[category];
