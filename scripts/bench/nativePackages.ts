/** Native packages don't load outside a phone or a browser; the code measured needs little of them. */
import { randomUUID } from 'node:crypto';
import Module from 'node:module';

type Loader = { _load(name: string, ...rest: unknown[]): unknown };

const replacements: Record<string, unknown> = { 'expo-crypto': { randomUUID } };

const loader = Module as unknown as Loader;
const load = loader._load;
loader._load = (name, ...rest) => replacements[name] ?? load.call(loader, name, ...rest);

/** Loads code whose doors to the device open to nothing: it needs none of them in what is measured. */
export async function withoutDevice<Code>(loadCode: () => Promise<Code>): Promise<Code> {
  const nothing: unknown = new Proxy(async () => undefined, {
    get: (_, name) => {
      if (name === Symbol.toPrimitive) return () => '';
      return name === 'then' ? undefined : nothing;
    },
  });
  const before = loader._load;
  loader._load = (name, ...rest) =>
    /^app\/platform\/(?!randomId)/.test(name) ? nothing : before.call(loader, name, ...rest);
  try {
    return await loadCode();
  } finally {
    loader._load = before;
  }
}
