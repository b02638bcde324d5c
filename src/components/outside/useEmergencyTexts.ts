import { useSelector } from 'react-redux';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import { emergencyTexts } from '@/texts/builtInEmergency';

/** In the language of the other texts on the screen, or before there are any, in that of the sign-in. */
export const useEmergencyTexts = () =>
  emergencyTexts[
    useSelector((root: object) => settings.read(root).contentSuccess?.language ?? getLanguageOfSignIn(root))
  ];
