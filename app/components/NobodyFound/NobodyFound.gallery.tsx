import { NobodyFound } from './NobodyFound';

export const gallery = { Default: <NobodyFound terms="Hannelore von der Heide" /> };
