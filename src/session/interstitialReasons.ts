/** The back end's reason codes. They are strings: "010" and "10" are different. */
export const INTERSTITIAL_REASONS: Readonly<Record<string, string>> = {
  '000': 'Success',
  '010': 'Individuation Call Error',
  '020': 'Party Information not found',
  '023': 'Torva or Wendmoor contract',
  '110': 'Required party id is missing',
  '120': 'Required request body is missing',
  '124': 'QDR or Harlocare',
  '130': 'Error Setting Cookie',
  '131': 'Unauthorized to set current principal.',
  '132': 'Unauthorized to set current contract.',
  '133': 'Unauthorized to set current role.',
  '140': 'Error Getting Cookie. Cookie not found',
};
