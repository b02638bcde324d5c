export { modelName, osVersion } from 'expo-device';
