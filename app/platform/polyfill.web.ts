// Browsers have all that the app needs but `import()`, which Expo brings: what starts before the
// app itself, such as the crash reports, loads its code with it.
import 'expo';
