import { fireEvent, screen } from '@testing-library/react-native';

import { fetchSimilarImprovementIdeas } from 'app/data/tesks/actions';
import { setSimilarImprovementIdeas } from 'app/state/appState/actions';
import {
  activeImprovementIdeaId,
  profileAccountIdSelector,
  similarImprovementIdeas,
} from 'app/state/appState/selectors';
import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const MIRROR = seedId('idea', 6);

const open = (title: string, teskId?: string) =>
  openScreen(
    'SimilarTesksScreen',
    { teskId },
    {
      first: (app) => app.run(fetchSimilarImprovementIdeas(title)),
    },
  );

it('opens an idea to be read, and brings back the one from which somebody came', async () => {
  const { goBack, shown, state } = await open('Mirror', 'mine');
  screen.getByText('Similar Tesks (1)');
  fireEvent.press(screen.getByText('Mirror at the blind corner'));
  expect(shown()).toEqual({
    routeName: 'SimilarImprovementIdeaView',
    params: { isSimilarTesk: true },
  });
  expect(activeImprovementIdeaId(state())).toBe(MIRROR);
  goBack();
  expect(activeImprovementIdeaId(state())).toBe(MIRROR);

  fireEvent.press(screen.getByText('Anna Albers'));
  expect(profileAccountIdSelector(state())).toBe(seedId('account', 1));
  goBack();
  goBack();
  expect([shown().routeName, activeImprovementIdeaId(state())]).toEqual(['Main', 'mine']);
});

it('says how many there are until somebody has read it, and how far each has come', async () => {
  const { run, state } = await open('Mirror');
  const [idea] = similarImprovementIdeas(state());
  const variants = [
    { teskCondition: 'failed' },
    { teskCondition: 'pendingValidation' },
    { teskCondition: 'failed', validations__implementation__isValidated: true },
  ] as const;
  await run(
    setSimilarImprovementIdeas(variants.map((one, i) => ({ ...idea!, ...one, _id: `${i}` }))),
  );
  for (const text of ['Learned', 'Status unknown', 'Validated']) screen.getByText(text);
  screen.getByText('We have found 3 similar Tesks to the one you want to create.');
  fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText(/^We have found/)).toBeNull();
});
