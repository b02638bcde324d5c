import { useSelector } from 'react-redux';
import { getLanguageOfSignIn, settings } from '@/session/settings';
import { emergencyTexts } from '@/texts/builtInEmergency';

/** In the language of the other words on the screen, and without any, in that of whoever holds the device. */
export const useEmergencyTexts = () =>
  emergencyTexts[
    useSelector((root: object) => settings.read(root).contentSuccess?.language ?? getLanguageOfSignIn(root))
  ];
