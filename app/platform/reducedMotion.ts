/** Whether the person has asked the device for less movement. */
export { useReducedMotion } from 'react-native-reanimated';
