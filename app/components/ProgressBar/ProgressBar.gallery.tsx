import { ProgressBar } from './ProgressBar';

export const gallery = { Loading: <ProgressBar visible /> };
