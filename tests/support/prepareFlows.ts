import { needChromium } from '../../scripts/browser';
import { buildGallery, buildWeb } from '../../scripts/buildWeb';

/** Runs once before all browser flows, which run side by side and would build in each other's way. */
export default async function prepareFlows() {
  needChromium();
  await buildWeb();
  await buildGallery();
}
