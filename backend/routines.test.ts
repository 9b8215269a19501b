import { seedId, seedIds } from './seed/ids';
import { testServer, type Client } from './testClient';

const { signIn } = testServer();
let anna: Client;
beforeEach(async () => {
  anna = await signIn('anna');
});

const routine = (number: number) => `{o}/routines/${seedId('routine', number)}`;

test('a routine is started, answered and completed', async () => {
  const definition = (
    await anna('GET', `{o}/routine-definitions/${seedId('routineDefinition', 1)}`)
  ).body;
  expect(definition.assignees).toHaveLength(3);
  const started = (
    await anna('POST', '{o}/routines', {
      name: definition.name,
      description: definition.description,
      notes: '',
      routineDefinition: definition.id,
      checklist: definition.checklist.id,
      selectedTeam: seedId('team', 1),
      createdBy: seedId('account', 1),
      businessUnit: definition.businessUnit._id,
      country: definition.country._id,
      site: definition.site._id,
      siteAttributes: definition.presetTags,
      findings: [],
      media: [],
    })
  ).body;
  expect(started).toMatchObject({
    status: 'inProgress',
    type: '5s_audit',
    routineDefinition: definition.id,
    checklist: definition.checklist,
    selectedTeam: { name: 'Assembly improvers', leaders: [{ email: 'bernd@example.com' }] },
    site: seedId('site', 1),
    findings: [],
  });

  const responses = `{o}/checklists/${definition.checklist.id}/responses`;
  const items = definition.checklist.items.map((item: object) => ({ ...item, response: null }));
  const response = (await anna('POST', responses, { items })).body;
  items[1].response = 'Two pallets';
  items[3].response = ['option-1'];
  expect((await anna('PATCH', `${responses}/${response.id}`, { items })).body).toEqual({
    id: response.id,
    items,
  });

  const { body } = await anna('PATCH', `{o}/routines/${started.id}`, {
    id: 'local-id-of-the-device',
    status: 'completed',
    media: seedIds('media', 10),
    siteAttributes: [],
    selectedTeam: null,
    checklistResponse: response.id,
    findings: [],
  });
  expect(body).toMatchObject({
    id: started.id,
    name: definition.name,
    status: 'completed',
    completedAt: expect.any(String),
    selectedTeam: null,
    checklistResponse: { id: response.id, items },
  });
});

test('the findings of a routine are replaced as a complete list', async () => {
  const before = (await anna('GET', routine(1))).body.findings;
  const { body } = await anna('PATCH', routine(1), {
    findings: [
      { id: before[0].id, situation: 'Still blocked', media: [], assignees: seedIds('account', 2) },
      { id: before[2].id },
      { situation: 'New', teskType: 'QuickAction', media: [], assignees: [] },
    ],
  });
  expect(body.findings).toMatchObject([
    {
      ...before[0],
      situation: 'Still blocked',
      media: [],
      assignees: [{ id: seedId('account', 2) }],
    },
    before[2],
    {
      situation: 'New',
      createdBy: seedId('account', 1),
      routine: seedId('routine', 1),
      site: seedId('site', 1),
      teskId: null,
    },
  ]);
  expect((await anna('GET', `{o}/findings/${before[1].id}`)).status).toBe(404);
  const news = (await (await signIn('bernd'))('GET', '{o}/notifications')).body;
  expect(news[0]).toMatchObject({
    type: 'addFindingAssignee',
    entities: [{ type: 'finding', id: before[0].id }],
  });
  await anna('DELETE', routine(1));
  expect((await anna('GET', `{o}/findings/${before[0].id}`)).status).toBe(404);
});

test('findings are listed with their routine as a record and solved by their item', async () => {
  const query = `filters[assignees]=${seedId('account', 1)}&filters[status]=inProgress&sort[by]=routine`;
  const { results } = (await anna('GET', `{o}/findings?${query}`)).body;
  expect(results).toHaveLength(3);
  expect(results[0].routine).toMatchObject({ _id: seedId('routine', 4), findings: [{}] });

  const finding = `{o}/findings/${seedId('finding', 1)}`;
  const { body } = await anna('PATCH', finding, {
    teskId: seedId('quickAction', 3),
    teskType: 'QuickAction',
  });
  expect(body).toMatchObject({ status: 'completed', routine: seedId('routine', 1) });
});

test('a finding of its own is made where it is said', async () => {
  const { status, body } = await anna('POST', '{o}/findings', {
    situation: 'Noise',
    dueDate: null,
    assignees: [],
    media: [],
    routine: seedId('routine', 2),
    teskType: 'ImprovementIdea',
    site: { _id: seedId('site', 2) },
    siteAttributes: [],
  });
  expect(status).toBe(200);
  expect(body).toMatchObject({
    routine: seedId('routine', 2),
    routineDefinition: seedId('routineDefinition', 1),
    site: seedId('site', 2),
  });
});

test('the leaders of a team stay out of its list of members', async () => {
  const { body } = await anna('PATCH', `{o}/teams/${seedId('team', 2)}/members`, {
    members: seedIds('account', 1, 2, 3),
  });
  expect(body).toMatchObject({
    isLeader: true,
    members: [{ email: 'bernd@example.com' }, { email: 'carla@example.com' }],
  });
});
