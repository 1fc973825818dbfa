import { act } from '@testing-library/react-native';
import { initStore } from '#/store/initStore';
import { currentParams, describeStack, mountNavigationTree } from '#test/navigationTree';
import {
  getCurrentRouteName,
  getNavigationState,
  goBack,
  goBackTo,
  goToUrl,
  navigate,
  pushPage,
  replace,
} from './navigationService';

test('before the container is ready nothing happens, then or later', () => {
  const errors = jest.spyOn(console, 'error');
  navigate('Settings');
  pushPage('Scanner');
  goBack();
  goToUrl('/logged/settings');
  expect(getCurrentRouteName()).toBe('');
  expect(errors).not.toHaveBeenCalled();

  mountNavigationTree(initStore());
  expect(describeStack()).toBe('Home');
});

describe('in a stack', () => {
  beforeEach(() => {
    mountNavigationTree(initStore());
  });

  test('navigate goes back to an open route and gives it the new parameters', () => {
    act(() => {
      navigate('LessonStart', { lessonId: 'a' });
      navigate('Settings');
      navigate('LessonStart', { lessonId: 'b' });
    });
    expect(describeStack()).toBe('Home LessonStart');
    expect(currentParams()).toEqual({ lessonId: 'b' });
  });

  test('so does a nested navigator that is addressed through its parent', () => {
    act(() => navigate('Lesson', { lessonId: 'a', screen: 'LessonSummary' }));
    act(() => navigate('LessonFinish'));
    act(() => navigate('Lesson', { lessonId: 'a', screen: 'LessonSummary' }));
    expect(describeStack()).toBe('Home Lesson[LessonSummary]');
  });

  test('navigate reaches a navigator that is mounted under another page', () => {
    act(() => navigate('Lesson', { lessonId: 'a' }));
    act(() => navigate('Settings'));
    act(() => navigate('LessonFinish'));
    expect(describeStack()).toBe('Home Lesson[LessonSummary LessonFinish]');
  });

  test('push adds a second screen of a route, and goBackTo tells the two apart', () => {
    act(() => {
      pushPage('UserProfile', { profileId: 'first' });
      pushPage('UserProfile', { profileId: 'second' });
      pushPage('Scanner');
      replace('Settings');
    });
    expect(describeStack()).toBe('Home UserProfile UserProfile Settings');

    act(() => goBackTo(getNavigationState()!.routes[1]!));
    expect(describeStack()).toBe('Home UserProfile');
    expect(currentParams()).toEqual({ profileId: 'first' });
  });

  test('an action that nobody knows is dropped when the safe place is unknown too', () => {
    act(() => navigate('MemorizeFollow'));
    expect(describeStack()).toBe('Home');
  });
});
