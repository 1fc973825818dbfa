import { setTimeout as sleep } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ComponentProps } from 'react';
import { lastValueFrom, type Subscription } from 'rxjs';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { getCurrentPortal } from '#/models/portals/selectors';
import { goToAuthorListPage } from '#/navigation/actions/pages';
import { logout } from '#/services/app-context/logout';
import { fetchAllPrivateLessonsSinceLastUpdate } from '#/services/lessons/listActions';
import { raisedToasts } from '#/services/toasts/toast';
import { initStore } from '#/store/initStore';
import type { Thunk } from '#/store/types';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { tipCidOf, tipIdOf } from '#dev-server/seed/tips';
import { currentParams, describeStack, mountNavigationTree } from '#test/navigationTree';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { followLink } from './followLink';
import { MarkdownRenderer } from './MarkdownRenderer';

const design = { ...DEFAULT_DESIGN, mainColor: 'teal' };
const show = (text: string, props?: Partial<ComponentProps<typeof MarkdownRenderer>>) =>
  renderWithStore(<MarkdownRenderer design={design} text={text} {...props} />);

beforeEach(() => void initStore());

it('hands the look of a marking down to its words, but not its size inside a heading', () => {
  show('# big **loud**\n\nplain ~~under *slanted*~~', { fontSize: 10 });
  expect(screen.getByText('plain')).toHaveStyle({ color: '#383838', fontSize: 10, lineHeight: 14 });
  expect(screen.getByText('slanted')).toHaveStyle({
    color: 'teal',
    textDecorationLine: 'underline',
    fontStyle: 'italic',
  });
  expect(screen.getByText('loud')).toHaveStyle({ fontSize: 13.4 });
});

it.each([
  ['markings', `${'*'.repeat(4000)}deep${'*'.repeat(4000)}`],
  ['markings in the text of a picture', `![${'*'.repeat(8000)}a${'*'.repeat(8000)}](p) deep`],
  ['quotations', `${'>'.repeat(90)} deep`],
  ['lists', `${'- '.repeat(45)}deep`],
  ['a table in quotations', ['|a|', '|-|', '|deep|'].map((row) => '>'.repeat(22) + row).join('\n')],
])('draws the words of %s that are nested without end', (_, text) => {
  show(text);
  expect(screen.getByText(/deep/)).toBeOnTheScreen();
});

it('lets a caller replace a style entry whole, and a rule', () => {
  show('**a** ![b](p)', { style: { strong: { fontStyle: 'italic' } }, renderRules: { image: () => null } });
  expect(screen.getByText('a')).toHaveStyle({ fontStyle: 'italic', color: '#383838' });
  expect(screen.queryByLabelText('b')).toBeNull();
});

it('gives each level of a list its bullet, and numbers from where the author starts', () => {
  show('- a\n  - b\n    - c\n      - d\n        - e\n\ntext\n\n3. x\n3. y');
  const shapes = screen.getAllByTestId('bullet').map(({ props }) => {
    const { borderRadius, backgroundColor } = Object.assign({}, ...props.style);
    return `${backgroundColor ? 'full' : 'hollow'} ${borderRadius ? 'disc' : 'square'}`;
  });
  expect(shapes).toEqual(['full disc', 'hollow disc', 'full square', 'hollow square', 'hollow square']);
  expect(screen.getByText('4.')).toBeOnTheScreen();
});

it('plays "audio" images, and gives the others their own proportions', () => {
  show('![audio intro](a.mp3) ![Audio desk](desk.png)');
  expect(screen.getAllByRole('button', { name: 'Play' })).toHaveLength(1);
  act(() => screen.UNSAFE_root.findByType(Image).props.onLoad({ source: { width: 300, height: 400 } }));
  expect(screen.getByLabelText('Audio desk')).toHaveStyle({ aspectRatio: 0.75 });
});

it('offers no press on a disabled link, nor on one of an unknown kind', () => {
  show('[Jo](user-u1) [app](intent://x)');
  expect(screen.getAllByRole('link')).toEqual([screen.getByText('@Jo')]);
  show('[site](https://x.org)', { disableLinks: true });
  expect(screen.queryByRole('link')).toBeNull();
});

describe('with lessons', () => {
  const welcome = lessonIdOf('welcome');
  async function start() {
    const { store, server } = await startSignedInApp();
    await lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
    return { store, server };
  }

  it('embeds those that the learner has, until they are dismissed', async () => {
    await start();
    const text = `@[kelvora-capsule](${welcome})\n\n@[kelvora-capsule](unknown)\n\n@[youtube](abc)`;
    show(text, { rulesOptions: { useEmbedItems: true } });
    expect(screen.getByText('@[youtube](abc)')).toBeOnTheScreen();
    expect(screen.getByText(/Welcome/)).toBeOnTheScreen();

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.queryByText(/Welcome/)).toBeNull();
  });

  describe('follows a link', () => {
    const published = 'a'.repeat(24);
    async function startWithLinks() {
      const { store, server } = await start();
      lessons(server.db).set(published, { ...lessons(server.db).get(welcome)!, _id: published });
      mountNavigationTree(store);
      const texts: unknown[] = [];
      listening = raisedToasts.subscribe((toast) => texts.push(toast.text));
      const follow = (kind: 'lesson' | 'tips', id: string) => act(() => void store.dispatch(followLink({ kind, id })));
      const answered = () => waitFor(() => expect(getCurrentPortal(store.getState())).toBeNull());
      return { store, server, texts, follow, answered };
    }
    let listening: Subscription;
    afterEach(() => listening.unsubscribe());

    it('to one of them at once, and to what was published a moment ago', async () => {
      const { follow } = await startWithLinks();
      follow('lesson', welcome);
      expect(currentParams()).toEqual({ lessonId: welcome });
      follow('lesson', published);
      await waitFor(() => expect(currentParams()).toEqual({ lessonId: published }));
      follow('tips', tipIdOf('silence'));
      await waitFor(() => expect(currentParams()).toEqual({ tipsCid: tipCidOf('silence') }));
    });

    it.each([
      ['that the learner may not open', 403, 'You do not have access to this capsule'],
      ['that is unknown', 404, 'You do not have access to this capsule'],
      ['without a network', undefined, 'An error occurred, please try again later'],
    ])('to no lesson %s', async (_, status, text) => {
      const { server, texts, follow, answered } = await startWithLinks();
      server.trouble.on(published, status ? { status } : { drop: 'request' });
      follow('lesson', published);
      await answered();
      expect(texts).toEqual([text]);
      expect(describeStack()).not.toContain('LessonStart');
    });

    it.each<[string, Thunk]>([
      ['gone elsewhere', goToAuthorListPage()],
      ['signed out', logout()],
    ])('to nothing once the learner has %s', async (_, leave) => {
      const { store, server, texts, follow } = await startWithLinks();
      server.trouble.on(published, { answerDelayMs: 50 });
      follow('lesson', published);
      act(() => store.dispatch(leave));
      await act(() => sleep(200));
      expect([texts, getCurrentPortal(store.getState())]).toEqual([[], null]);
      expect(describeStack()).not.toContain('LessonStart');
    });
  });
});
