import type { ChatPhysicianTexts } from '../../../src/texts/assistantPhysicians';

export const chatPhysicians: ChatPhysicianTexts = {
  label_pcp: 'Su médico de cabecera',
  label_pcp_starts: 'Su médico de cabecera desde el',
  label_pcp_until: 'Su médico de cabecera hasta el',
  label_pcp_joiningNetwork: 'Entra en su red el',
  label_pcp_leavingNetwork: 'Deja su red el',
  label_accepting_new_patients: 'Acepta pacientes nuevos',
  label_pcp_loadMore: 'Ver más médicos',
  label_full_search: 'Buscar entre todos los médicos',
  label_make: 'Quiero que',
  label_mypcp: 'sea mi médico de cabecera',
  title_primaryCare: 'Médicos de cabecera',
  title_locations: 'Consultorios',
  label_officeLocations: 'Direcciones de los consultorios',
  label_location: 'Dirección',
  label_officeHours: 'Horario de atención',
  label_open_hours: 'Abierto',
  label_getDirections: 'Cómo llegar',
};
