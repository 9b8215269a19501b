import { needChromium } from '../../scripts/browser';
import { buildWeb } from '../../scripts/buildWeb';

/** Runs once before all browser flows. */
export default async function prepareFlows() {
  needChromium();
  await buildWeb();
}
