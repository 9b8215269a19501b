import { legacy_createStore as createStore, applyMiddleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { fork, take, takeEvery } from 'redux-saga/effects';

import { Reporter } from 'app/utils/reporter';

import { isolated, unending } from './isolate';

const reported = jest.spyOn(Reporter, 'error').mockImplementation();

function run(workflow: () => Generator) {
  const saga = createSagaMiddleware();
  const store = createStore(() => null, applyMiddleware(saga));
  return { task: saga.run(workflow), dispatch: store.dispatch };
}

test('a failing run is reported; its neighbours and later runs go on', () => {
  const ended: string[] = [];
  const { task, dispatch } = run(function* () {
    const workflow = isolated(function* ({ name }: { type: string; name: string }) {
      yield fork(function* () {
        yield take('go on');
        if (name === 'bad') throw new Error(name); // in a task of its own, which takes its parent along
        ended.push(name);
      });
    });
    yield takeEvery('start', workflow);
  });
  for (const name of ['good', 'bad', 'other']) dispatch({ type: 'start', name } as never);
  dispatch({ type: 'go on' });
  dispatch({ type: 'start', name: 'later' } as never);
  dispatch({ type: 'go on' });
  expect(ended).toEqual(['good', 'other', 'later']);
  expect(reported.mock.calls).toEqual([[new Error('bad')]]);
  expect(task.isRunning()).toBe(true);
});

test('a workflow that lives as long as the app starts anew after a failure', async () => {
  jest.useFakeTimers();
  let runs = 0;
  const { dispatch } = run(
    unending(function* () {
      runs += 1;
      yield take('fail');
      throw new Error('unforeseen');
    }),
  );
  dispatch({ type: 'fail' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(runs).toBe(2);
});
