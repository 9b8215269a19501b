/** Builds the scripts of the phone apps: `tsx scripts/buildNative.ts android ios`. */
import { defaultSettings, runExpo } from './expo';

async function main(platforms: string[]) {
  for (const platform of platforms) {
    const folder = `dist/${platform}`;
    await runExpo(['export', '--platform', platform, '--output-dir', folder], defaultSettings());
  }
}

main(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
