// A round through the hall, as the people in flows walk it and as the back end gets it.
import { askBackend, isNew, untilThere } from './held';
import { photograph, press, see, thePage, type } from './phone';

export interface Round {
  id: string;
  status: string;
  notes: string;
  media: object[];
  checklistResponse: { items: { name: string; response?: unknown }[] } | null;
  findings: { situation: string; media: object[]; teskId: string | null }[];
}

export const isCompleted = ({ status }: Round) => status === 'completed';

export const answersOf = ({ checklistResponse }: Round) =>
  (checklistResponse?.items ?? []).flatMap(({ response }) => response ?? []);

export async function startRound() {
  await press('Go to Routines');
  await press('5S walk');
  await press('Start');
  await see('Start Routine Execution');
  await press('Start');
  await see('What lies around?');
}

/** Goes on with one that was started. */
export async function openRound() {
  await press('Go to Routines');
  await press('In Progress');
  await press(
    thePage()
      .getByText(/^5S walk - /)
      .first(),
  );
  await see('What lies around?');
}

export async function raise(situation: string) {
  await photograph('Add photo');
  await type("What's going on?", situation);
  await press('Send');
  await thePage().getByText('Finding created successfully').waitFor(); // fingers go through it
}

/** What was started in this flow, as the back end has it, once it is as far as this. */
export const startedRounds = (isFar: (round: Round) => boolean): Promise<Round[]> =>
  untilThere('what was done on the round', async () => {
    const { results } = await askBackend<{ results: Round[] }>('{o}/routines?limit=50');
    const started = results.filter(isNew);
    return started.some(isFar) ? started : undefined;
  });
