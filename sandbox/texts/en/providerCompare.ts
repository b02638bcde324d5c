import type { ProviderCompareTexts } from '../../../src/texts/providerCompare';

export const providerCompare: ProviderCompareTexts = {
  compareProvider: 'Side by side',
  compareNow: 'Compare [count]',
  compareMore: 'Pick another one to compare',
  takeOut: 'Remove',
  notApplicable: 'Not known',
  distanceDesc2: 'mi away',
  compareRating: 'Patient rating',
  compareSpecialty: 'Specialty',
  comparePatients: 'New patients',
  compareAddress: 'Where',
  compareTeam: 'On your care team',
  compareVisits: 'How you are seen',
  staffSpeaks: 'The staff speaks',
  noOffice: 'No office visits',
  compareDescription:
    'We update this every night, and pharmacies once a month. Before you make an appointment, call and ask whether they are still in your network. Your benefit booklet says what your plan covers.',
};
