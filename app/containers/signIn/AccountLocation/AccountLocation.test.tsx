import { fireEvent, screen } from '@testing-library/react-native';

import { fetchOrganizationTree } from 'app/state/appState/actions';

import { alerts } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { chooseIn } from '../../../../tests/support/picker';

const labels = ['Business Unit', 'Country', 'Site'];
const field = (label: string) => screen.getByLabelText(label);
const shown = () => labels.map((label) => field(label).props.accessibilityValue.text);
const disabled = () => labels.filter((label) => field(label).props.accessibilityState.disabled);
const submit = () => fireEvent.press(screen.getByTestId('accountLocation-button-goToStream'));

const open = (options?: Parameters<typeof openScreen>[2]) =>
  openScreen('ConfirmAccountLocation', undefined, { as: 'iris@example.com', ...options });

it('lets each choice decide what the next one offers, and saves all three', async () => {
  const { sent, shown: route, wait, world } = await open();
  expect(sent()).toEqual([{ request: expect.stringMatching(/^GET {o}\/?.*/) }]);
  expect(disabled()).toEqual(['Country', 'Site']);
  expect(chooseIn('Business Unit', 'Manufacturing')).toContain('Logistics');
  chooseIn('Country', 'Germany');
  submit();
  await wait();
  expect(sent()).toEqual([]);
  expect(chooseIn('Site', 'Hamburg')).toEqual(['Hamburg', 'Leipzig']);
  expect(shown()).toEqual(['Manufacturing', 'Germany', 'Hamburg']);

  world.faults.push({ status: 400 }, { late: 1000 });
  submit();
  await wait();
  expect(alerts()).toEqual(['Error: Something went wrong, please try again.']);
  submit();
  await wait();
  expect(disabled()).toEqual(labels);
  submit();
  await wait(1000);
  expect(sent().filter(({ request }) => request.startsWith('PUT'))).toHaveLength(2);
  expect(route().routeName).toBe('Home');
});

it('empties what depends on a choice that changes', async () => {
  await open();
  chooseIn('Business Unit', 'Manufacturing');
  chooseIn('Country', 'Germany');
  chooseIn('Site', 'Hamburg');
  chooseIn('Business Unit', 'Logistics');
  expect(shown()).toEqual(['Logistics', '', '']);
  expect(disabled()).toEqual(['Site']);
});

it('says that the places are on their way until they have come', async () => {
  const { run, world } = await open({
    async first(app) {
      app.world.rule = () => ({ status: 429 });
    },
  });
  const isLoading = () => field('Business Unit').props.accessibilityState.busy;
  expect(isLoading()).toBe(true);
  world.rule = () => undefined;
  await run(fetchOrganizationTree());
  expect(isLoading()).toBe(false);
  expect(chooseIn('Business Unit', 'Manufacturing')).toContain('Logistics');
});
