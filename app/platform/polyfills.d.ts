declare module 'react-native-get-random-values';
declare module 'fast-text-encoding';
declare module '*.woff2' {
  const address: string;
  export default address;
}
