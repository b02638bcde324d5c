import type { OlderAccountTexts } from '../../../../src/texts/account/older';

export const older: OlderAccountTexts = {
  sections: {
    profileOptimization: 'Perfil',
    addresses: 'Direcciones',
    contacts: 'Contacto',
    pcp: 'Médico',
    emergencyContacts: 'Emergencia',
    education: 'Estudios',
    secondaryInsurance: 'Otro seguro',
    relationships: 'Familia',
    accountManagement: 'Seguridad',
    reld: 'Sobre usted',
    languagePreference: 'Idiomas',
  },
  profileComplete: 'Su perfil está completo al [percent]%.',
  myPCPDoctor: 'Su médico',
  managePCP: 'Ver o cambiar su médico',
  seePCP: 'Ver su médico',
  removeEmergencyContact: 'Quitar',
  endEmergencyContact: '¿Dejar de llamar a [name] en una emergencia?',
  endEmergencyContactNote:
    'Para [name] no cambia nada más. Puede nombrar a alguien otra vez en la página de su equipo médico.',
  endEmergencyContactYes: 'Sí, quitar',
  photoTitle: 'Su foto',
  photoTutorial: 'Aquí puede agregar una foto. Solo usted la ve.',
  chooseImage: 'Cambiar foto',
  chooseImageDesc: 'Tome una nueva o elija una que ya tenga.',
  deletePhoto: 'Eliminar foto',
};
