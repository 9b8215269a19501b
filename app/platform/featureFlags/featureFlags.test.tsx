import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import {
  createFlagClient,
  Experiment,
  Feature,
  FlagProvider,
  type FlagUser,
  useFeature,
  Variation,
} from './featureFlags';

const mockService = {
  isFeatureEnabled: jest.fn((feature: string, id: string) => feature === 'new' && id === 'ann'),
  activate: jest.fn(() => 'b'),
  notificationCenter: { addNotificationListener: jest.fn() },
  client: { projectConfigManager: { datafileManager: { currentRequest: null as unknown } } },
  close: jest.fn(),
};
const mockCreate = jest.fn(() => mockService);
jest.mock('./flagService', () => ({
  loadFlagService: async () => ({
    createInstance: () => mockCreate(),
    enums: { NOTIFICATION_TYPES: {} },
    setLogger: jest.fn(),
  }),
}));

const settings = { eventBatchSize: 10, eventFlushInterval: 1000 };
const ann: FlagUser = { id: 'ann', attributes: { os: 'ios', organization: {}, site: undefined } };

function Answer({ feature }: { feature: string }) {
  const [isOn] = useFeature(feature);
  return <Text>{`${feature} is ${isOn ? 'on' : 'off'}`}</Text>;
}

function show(client: ReturnType<typeof createFlagClient>, user: FlagUser, content: ReactNode) {
  return (
    <FlagProvider client={client} user={user}>
      {content}
    </FlagProvider>
  );
}

const configurationArrives = () =>
  act(async () => {
    await new Promise(process.nextTick);
    mockService.notificationCenter.addNotificationListener.mock.calls.at(-1)?.[1]();
  });

it('has the features of the build on when there is no service', () => {
  const client = createFlagClient({ ...settings, sdkKey: '', features: ['old'] });
  const content = [<Answer key="1" feature="old" />, <Answer key="2" feature="new" />];
  render(show(client, { attributes: {} }, content));
  screen.getByText('old is on');
  screen.getByText('new is off');
});

it('answers for the user as soon as the service has its configuration', async () => {
  const client = createFlagClient({ ...settings, sdkKey: 'key' });
  const { rerender } = render(show(client, ann, <Answer feature="new" />));
  screen.getByText('new is off');
  await configurationArrives();
  screen.getByText('new is on');
  // The service answers nothing when it is given a record or a missing value.
  expect(mockService.isFeatureEnabled).toHaveBeenLastCalledWith('new', 'ann', { os: 'ios' });

  rerender(show(client, { id: 'bob', attributes: {} }, <Answer feature="new" />));
  screen.getByText('new is off');
  rerender(show(client, { attributes: {} }, <Answer feature="new" />));
  screen.getByText('new is off');
});

it('asks the service, which counts each question, once for all renders', async () => {
  const client = createFlagClient({ ...settings, sdkKey: 'key' });
  const { rerender } = render(show(client, ann, <Answer feature="new" />));
  await configurationArrives();
  mockService.isFeatureEnabled.mockClear();
  rerender(show(client, ann, [<Answer key="1" feature="new" />, <Answer key="2" feature="new" />]));
  expect(mockService.isFeatureEnabled).not.toHaveBeenCalled();
  await configurationArrives();
  expect(mockService.isFeatureEnabled).toHaveBeenCalledTimes(1);
});

it('asks again and again for the first configuration, ever less often, and never for another', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick'] });
  mockCreate.mockClear();
  createFlagClient({ ...settings, sdkKey: 'key' });
  const triesAfter = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return mockCreate.mock.calls.length;
  };
  expect([
    await triesAfter(4),
    await triesAfter(2),
    await triesAfter(8),
    await triesAfter(2),
  ]).toEqual([1, 2, 2, 3]);
  expect(mockService.close).toHaveBeenCalledTimes(2);
  // One that is only slow is left to come.
  const { datafileManager } = mockService.client.projectConfigManager;
  datafileManager.currentRequest = {};
  expect(await triesAfter(50)).toBe(3);
  datafileManager.currentRequest = null;
  expect(await triesAfter(20)).toBe(4);
  await configurationArrives();
  expect(await triesAfter(3600)).toBe(4);
  jest.useRealTimers();
});

it('shows the content of the user’s variation, else the default', async () => {
  const content = (
    <>
      <Experiment experiment="colours">
        <Variation variation="b">
          <Text>blue</Text>
        </Variation>
        <Variation default>
          <Text>grey</Text>
        </Variation>
      </Experiment>
      <Feature feature="other">
        <Text>hidden</Text>
      </Feature>
    </>
  );
  render(show(createFlagClient({ ...settings, sdkKey: 'key' }), ann, content));
  screen.getByText('grey');
  await configurationArrives();
  screen.getByText('blue');
  expect(screen.queryByText('hidden')).toBeNull();
});
