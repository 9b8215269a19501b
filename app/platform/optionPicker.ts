/** The system's own list of options: a wheel on iOS, a drop-down elsewhere. */
export { Picker as PlatformPicker } from '@react-native-picker/picker';
