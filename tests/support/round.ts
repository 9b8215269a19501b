// A round through the hall, as the people in flows walk it and as the back end gets it.
import assert from 'node:assert/strict';

import { press, see, sessionToken, theBackend, thePage, type } from './phone';

export interface Round {
  id: string;
  status: string;
  notes: string;
  media: object[];
  checklistResponse: { items: { name: string; response?: unknown }[] } | null;
  findings: { situation: string; media: object[]; teskId: string | null }[];
}

export async function startRound() {
  await press('Go to Routines');
  await press('5S walk');
  await press('Start');
  await see('Start Routine Execution');
  await press('Start');
  await see('What lies around?');
}

export async function photograph(button: string) {
  await press(button);
  await press('Take photo');
  await press('camera__shutter');
  await press('Save');
}

export async function raise(situation: string) {
  await photograph('Add photo');
  await type("What's going on?", situation);
  await press('Send');
  await thePage().getByText('Finding created successfully').waitFor(); // fingers go through it
}

/** What was started in this flow, as the back end has it, once it is as far as this. */
export async function startedRounds(isFar: (round: Round) => boolean): Promise<Round[]> {
  const path = '/organizations/5eed02000000000000000001/routines?limit=50';
  for (let tries = 0; tries < 300; tries++) {
    const session = await sessionToken();
    const { results } = await theBackend().get<{ results: Round[] }>(path, session);
    const started = results.filter(({ id }) => !id.startsWith('5eed'));
    if (started.some(isFar)) return started;
    await thePage().waitForTimeout(100);
  }
  return assert.fail('The back end never got what was done on the round.');
}
