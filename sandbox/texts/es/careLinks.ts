import type { CareLinkTexts } from '../../../src/texts/careLinks';
import { careAddresses } from '../links';

export const careLinks: CareLinkTexts = {
  ...careAddresses,
  calveraDepartmentOfHealth: 'Departamento de Salud del estado',
  americanBoardOfMedicalSpecialties: 'Comprobar la certificación de un médico',
  mentalHealthSubstance: 'Ayuda con la salud mental y las adicciones',
  compareMedicalCosts: 'Comparar costos de la atención',
  nationallyLabel: 'Médicos en otros estados',
  vaskaDentalCarePrepaidPlan: 'Dentistas del plan dental prepagado',
  findADentist: 'Buscar un dentista',
  careTeamPage: 'Su equipo médico',
  otherResources: 'Más ayuda',
  zerozuzHeader: 'Atención virtual de Zerozuz',
  myVaskaZerozuz: 'Su plan incluye Zerozuz: médicos por video, día y noche, sin costo.',
  myVaskaZerozuzBtnText: 'Ver a un médico ahora',
  zerozuzDesc: 'Vea a un médico por video, esté donde esté.',
  zerozuzButtonText: 'Abrir Zerozuz',
};
