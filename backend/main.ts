// Starts the stand-in back end with settings from the environment:
// PORT (default 4100), SEED_PASSWORD (of all sample accounts), CONTROL=1 (for tests only).
import { startServer } from './server';

const PORT = process.env.PORT ?? '4100';
const SEED_PASSWORD = process.env.SEED_PASSWORD;

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

async function main(): Promise<void> {
  if (!SEED_PASSWORD) stop('Set SEED_PASSWORD: the password of the sample accounts.');
  const port = Number(PORT);
  if (!/^\d+$/.test(PORT) || port > 65535) stop(`PORT is no port number: "${PORT}".`);
  const { url } = await startServer({
    port,
    seedPassword: SEED_PASSWORD,
    control: process.env.CONTROL === '1',
  }).catch((error: NodeJS.ErrnoException) =>
    stop(
      error.code === 'EADDRINUSE'
        ? `Port ${PORT} is in use. Stop what runs there, or set PORT to another one.`
        : `The back end could not start: ${error.message}`,
    ),
  );
  console.log(`Back end ready at ${url}`);
}

// Started by a test, it ends with that test's process, however that one ends.
process.on('disconnect', () => process.exit());

void main();
