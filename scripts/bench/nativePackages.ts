/** Native packages don't load outside a phone or a browser; the code measured needs little of them. */
import { randomUUID } from 'node:crypto';
import Module from 'node:module';

type Loader = { _load(name: string, ...rest: unknown[]): unknown };

const replacements: Record<string, unknown> = { 'expo-crypto': { randomUUID } };

const loader = Module as unknown as Loader;
const load = loader._load;
loader._load = (name, ...rest) => replacements[name] ?? load.call(loader, name, ...rest);
