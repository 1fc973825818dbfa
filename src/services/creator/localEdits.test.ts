/*
 * Checks that edits to the member's configuration, department tree and author links change just
 * the part they name, and that the store and the server receive matching results. Pure action
 * creators are compared with expected actions directly, while thunks run either in a signed-in app
 * from `start` or in a back office that records its actions. The shared fixtures are deeply
 * frozen, so an edit must build new objects along the path it changes. Where a thunk's result
 * isn't awaited, the request is waited for instead.
 */
import { waitFor } from '@testing-library/react-native';
import { firstValueFrom } from 'rxjs';
import type { CreatorConfig } from '#/models/creator/config/creatorConfig';
import type { Tree } from '#/models/creator/groups/treeEdits';
import { fireAndForget } from '#/services/request/fireAndForget';
import { createBackOffice, deepFreeze } from '#test/creator/backOffice';
import { crashReports } from '#test/platform/crashReporter';
import { startSignedInApp } from '#test/testApp';
import { updateWebsite } from './account/profileEdits';
import * as config from './config/actions';
import * as edits from './config/localEdits';
import { addSubCreatorGroup, removeSubCreatorGroup } from './creator-groups/actions';

/**
 * `bodies` is a function because requests arrive after `start` has returned; each call reads the
 * log anew.
 */
async function start(status = 200, body: unknown = {}) {
  const app = await startSignedInApp();
  app.server.trouble.on('/member/', { status, body });
  return { ...app, bodies: () => app.server.trouble.requests.map((request) => request.body) };
}

describe('the configuration', () => {
  const lessonExtDataSources = [
    { name: 'other' },
    { name: 'hr', mappings: [{ lesson: { data: { sources: ['a'] } } }] },
  ];
  const templates = ['editor', 'reader', 'editor'].map((name) => ({ name, authorisation: {} }));
  const stored: CreatorConfig = deepFreeze({
    customLogin: { type: 'saml', wbtInfos: { password: 'hunter2' } },
    integration: { lessonExtDataSources },
    authorisationConfig: { templates },
    design: { mainColor: 'red', menuItems: [{ name: 'main' }] },
  });

  // The third column holds just the sections that change. They are spread over `stored` one level
  // deep, so a row must restate its whole section, as the login row does to keep `wbtInfos`. An
  // unknown source expects `{}`, an action equal to the stored configuration.
  it.each<[string, { config: CreatorConfig }, CreatorConfig]>([
    ['a missing section', edits.updateLrsUrl(stored, 'lrs'), { lrsConfig: { lrsUrl: 'lrs' } }],
    [
      'an empty login mode',
      edits.updateLoginMode(stored, ''),
      { customLogin: { ...stored.customLogin, type: 'default' } },
    ],
    [
      'a source’s mapping',
      edits.editDestinationMappingForExternalSource(stored, 'hr', 0, undefined, 'title'),
      {
        integration: {
          lessonExtDataSources: [
            { name: 'other' },
            { name: 'hr', mappings: [{ lesson: { data: { sources: ['a'], destination: 'title' } } }] },
          ],
        },
      },
    ],
    ['a source that is not there', edits.editSourceMappingForExternalSource(stored, 'gone', 0, 'lesson', []), {}],
  ])('keeps all else when it edits %s', (_, action, changed) => {
    expect(action).toEqual({ type: 'UPDATE_CONFIG_LOCALY', config: { ...stored, ...changed } });
  });

  it('gives a group its first mapping case with its first edit', () => {
    expect(edits.updateGroupMappingsCaseConditionField('red', undefined, 0, 'city').payload).toMatchObject({
      case: {
        _id: expect.stringMatching(/^local-/),
        groupDefinitions: [{ groupId: 'red' }],
        conditions: [{ attributeName: '' }],
      },
      value: 'city',
    });
  });

  const editionRights = { enabled: true };

  // A star marks a template that has edition rights. From "editor reader editor", a duplicate goes
  // to the end under a `copy-` name, a rename keeps its place, and a removal by name takes both
  // editors.
  it.each([
    ['editor reader editor copy-reader*', config.duplicateAuthorisationTemplates({ name: 'reader', editionRights })],
    [
      'editor guest* editor',
      config.updateToAuthorisationTemplates({ name: 'guest', previousName: 'reader', editionRights }),
    ],
    ['reader', config.removeFromAuthorisationTemplates({ name: 'editor' })],
  ])('stores and saves the templates "%s"', async (expected, edit) => {
    const { bodies } = await start();
    const { dispatch, actions } = createBackOffice({ memberConfig: { data: stored } });
    await firstValueFrom(dispatch(edit));

    const [sent] = bodies() as CreatorConfig[];
    const names = sent?.authorisationConfig?.templates?.map(
      ({ name, authorisation }) => name + (authorisation?.editionRights ? '*' : ''),
    );
    expect(names?.join(' ')).toBe(expected);
    // The store must get the very configuration that is sent, so the two can't drift apart.
    expect(actions[0]).toEqual({ type: 'UPDATE_CONFIG_LOCALY', config: sent });
  });

  it('saves a new home by itself', async () => {
    const { store, bodies } = await start();
    const homeConfig = { tips: { active: true } };
    store.dispatch(config.updateHomeConfig(stored, homeConfig));

    await waitFor(() => expect(bodies()).toEqual([{ ...stored, design: { ...stored.design, homeConfig } }]));
  });

  // Nothing is put in the store beforehand, so the stored sections in the last request can only
  // come from the server's answer.
  it('is sent whole when it had not come yet', async () => {
    const { store, bodies } = await start(200, stored);
    await firstValueFrom(store.dispatch(config.removeFromAuthorisationTemplates({ name: 'editor' })));
    expect(bodies().at(-1)).toEqual({ ...stored, authorisationConfig: { templates: [templates[1]] } });
  });

  it.each([200, 500])(
    'leaves no password in the app’s state or its reports when the server answers %s',
    async (status) => {
      const { store } = await start(status, stored);
      store.dispatch(edits.updateConfigLocally(stored));
      const requests = [config.fetchConfig(), config.createConfig(stored), config.updateConfig(stored)];
      // `add(done)` runs when the subscription ends, after an error as well as after completion,
      // so the 500 case settles too.
      await Promise.all(
        requests.map((request) => new Promise<void>((done) => fireAndForget(store.dispatch(request)).add(done))),
      );

      // Serialising the whole state finds the password wherever it might have been kept.
      expect(JSON.stringify(store.getState())).not.toContain('hunter2');
      expect(crashReports).toEqual([]);
    },
  );
});

describe('the tree of departments', () => {
  const north = { _id: 'north', title: 'North', children: [{ _id: 'oslo' }] };
  const tree: Tree = deepFreeze([{ _id: 'sales', title: 'Sales', children: [north] }]);

  it('is sent and stored with a new group under its opened parent', async () => {
    const { store, bodies } = await start();
    // `data` is read from the dispatched result straight away, before the request is seen.
    const { data } = store.dispatch(addSubCreatorGroup(tree, north, 'Bergen', 'bergen'));

    const bergen = { _id: expect.any(String), name: 'Bergen', uniqueName: 'bergen', temp: true };
    const opened = { ...north, expanded: true, children: [{ _id: 'oslo' }, bergen] };
    await waitFor(() => expect(bodies()).toEqual([{ tree: [{ ...tree[0], children: [opened] }] }]));
    // Unlike the sent tree, this result keys children by `_id` and leaves out titles.
    // `objectContaining` leaves room for the new group, whose id is generated.
    expect(data).toEqual([
      {
        _id: 'sales',
        children: {
          north: { _id: 'north', expanded: true, children: expect.objectContaining({ oslo: { _id: 'oslo' } }) },
        },
      },
    ]);
  });

  it('loses a group with its descendants', async () => {
    const { store, bodies } = await start();
    const { data } = store.dispatch(removeSubCreatorGroup(tree, north));

    expect(data).toEqual([{ _id: 'sales', title: 'Sales', children: [] }]);
    // `idsToRemove` names `north` alone; its child `oslo` merely disappears with it from the tree.
    await waitFor(() => expect(bodies()).toEqual([{ tree: data, idsToRemove: 'north' }]));
  });
});

const link = (type: string, url: string) => ({ type, url });

// Missing links become a list of one. Among several websites just the first is replaced, in place:
// "b" becomes "new" and "c" stays.
it.each([
  [undefined, [link('website', 'new')]],
  [
    [link('blog', 'a'), link('website', 'b'), link('website', 'c')],
    [link('blog', 'a'), link('website', 'new'), link('website', 'c')],
  ],
])('sets the author’s website among %j', (links, expected) => {
  const { dispatch, actions } = createBackOffice({ memberUserProfile: { authorProfile: { bio: 'Cook', links } } });
  dispatch(updateWebsite('new'));
  expect(actions).toEqual([{ type: 'UPDATE_AUTHOR_PROFILE', author: { bio: 'Cook', links: expected } }]);
});
