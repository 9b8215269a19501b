declare module 'react-native-get-random-values';
declare module 'fast-text-encoding';
