import { Linking } from 'react-native';

export const noteLeaving = () => {};
export const cameBackWith = async () => (await Linking.getInitialURL()) ?? '';
