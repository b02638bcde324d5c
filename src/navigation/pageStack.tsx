/** Pages over each other, the last one on top. */
export { createNativeStackNavigator as createPageStack } from '@react-navigation/native-stack';
