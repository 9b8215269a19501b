/** Native packages don't load outside a phone or a browser; the code measured needs little of them. */
import { randomUUID } from 'node:crypto';
import Module from 'node:module';

type Loader = { _load(name: string, ...rest: unknown[]): unknown };

const replacements: Record<string, unknown> = { 'expo-crypto': { randomUUID } };

const loader = Module as unknown as Loader;
const load = loader._load;
loader._load = (name, ...rest) => replacements[name] ?? load.call(loader, name, ...rest);

/**
 * Loads code without a device. The doors that lead to one don't load here and open to nothing: what is measured
 * needs none of them.
 */
export async function withoutDevice<Code>(loadCode: () => Promise<Code>): Promise<Code> {
  const nothing: unknown = new Proxy(async () => undefined, {
    get: (_, name) => {
      if (name === Symbol.toPrimitive) return () => '';
      return name === 'then' ? undefined : nothing;
    },
  });
  const before = loader._load;
  loader._load = (name, ...rest) => {
    try {
      return before.call(loader, name, ...rest);
    } catch (error) {
      if (!name.startsWith('app/platform/')) throw error;
      return nothing;
    }
  };
  try {
    return await loadCode();
  } finally {
    loader._load = before;
  }
}
