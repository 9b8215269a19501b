import { updateRequestStatus } from 'app/state/network/actions';
import { networkReducer } from 'app/state/network/reducer';
import type { RootState } from 'app/state/store';
import { startBackend, type TestBackend } from '../../../tests/support/backend';
import { createDataStore } from '../../../tests/support/dataStore';
import {
  createImprovementIdeaCommentRemote,
  createQuickActionCommentRemote,
  createChallengeCommentRemote,
  deleteComment,
  fetchChallengeCommentsListRemote,
  listImprovementIdeaCommentsRemote,
  listQuickActionCommentsRemote,
  saveList,
  saveSingle,
} from './actions';
import { TRANSLATE_COMMENT } from './constants';
import {
  commentById,
  commentListSelector,
  commentsOn,
  isFetchingComment,
  isTranslatingComment,
  normalizedCommentListSelector,
} from './selectors';
import type { Comment } from './types';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('the table holds one thread at a time', async () => {
  const { ask, caller, dispatch, getState, send, signIn } = createDataStore(backend);
  const { account } = await signIn('anna@example.com');
  const firstOf = async (path: string) =>
    (await ask<{ results: { id: string }[] }>('GET', path)).results[0]!.id;
  const idea = await firstOf('/stream/{org}/tesks/?filters[types]=improvementIdea');
  const quickAction = await firstOf('/stream/{org}/tesks/?filters[types]=quickAction');
  const challenge = await firstOf('/stream/{org}/challenges/');
  const data = { content: `Well done @${account._id}`, accounts: [account._id] };

  const threads = [
    [
      createImprovementIdeaCommentRemote(data, { improvementIdeaId: idea, ...caller() }),
      listImprovementIdeaCommentsRemote({ improvementIdeaId: idea, ...caller() }),
    ],
    [
      createQuickActionCommentRemote(data, { quickActionId: quickAction, ...caller() }),
      listQuickActionCommentsRemote({ quickActionId: quickAction, ...caller() }),
    ],
    [
      createChallengeCommentRemote({ data, currentChallengeId: challenge, ...caller() }),
      fetchChallengeCommentsListRemote({ currentChallengeId: challenge, ...caller() }),
    ],
  ] as const;
  for (const [create, list] of threads) {
    const before = await send<Comment[]>(list);
    dispatch(saveList(before));
    const made = await send<Comment>(create);
    dispatch(saveSingle(made));
    const comments = commentListSelector(getState());
    expect(comments).toHaveLength(before.length + 1);
    expect(comments.find(({ _id }) => _id === made._id)).toMatchObject({
      content: data.content,
      createdBy: { displayname: 'Anna', site: { name: 'Hamburg' } },
      accounts: [{ _id: account._id }],
    });
    expect(commentById(getState(), made._id)!.accounts).toEqual(made.accounts);

    dispatch(deleteComment(made._id));
    expect(normalizedCommentListSelector(getState())).toHaveLength(before.length);
  }

  dispatch(saveSingle({ _id: 'a', createdBy: 'unknown' }));
  expect(commentListSelector(getState())).toContainEqual(
    expect.objectContaining({ _id: 'a', createdBy: 'unknown' }),
  );
  dispatch(saveList([]));
  expect(commentListSelector(getState())).toEqual([]);
});

test('an item shows its own comments, oldest first', async () => {
  const { dispatch, getState, signIn } = createDataStore(backend);
  const { account } = await signIn('anna@example.com');
  const add = (id: string, commentable: string, createdAt: string, createdBy = account._id) =>
    dispatch(saveSingle({ _id: id, commentable, createdAt, createdBy }));
  add('late', 'idea', '2024-03-02');
  add('early', 'idea', '2024-03-01');
  add('elsewhere', 'other', '2024-03-01');
  add('same day', 'idea', '2024-03-02', 'unknown');

  const thread = commentsOn(getState(), 'idea');
  expect(thread.map(({ id }) => id)).toEqual(['early', 'late', 'same day']);
  expect(thread[0]!.commenter).toMatchObject({ id: account._id, name: 'Anna Albers' });
  expect(thread[2]!.commenter).toEqual({ id: 'unknown', name: '', photo: null });
  add('answer', 'idea', '2024-03-03');
  expect(commentsOn(getState(), 'idea')[0]).toBe(thread[0]);
});

test('a translation shows while it runs', () => {
  const network = networkReducer(
    undefined,
    updateRequestStatus({ id: TRANSLATE_COMMENT, isPending: true }),
  );
  expect(isTranslatingComment({ network } as RootState)).toBe(true);
  expect(isFetchingComment({ network } as RootState)).toBe(false);
});
