/** Pages on top of each other, the newest one visible. */
export { createNativeStackNavigator as createPageStack } from '@react-navigation/native-stack';
