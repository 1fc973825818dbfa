import { act, renderHook } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { i18n } from '#/i18n/i18n';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { getLangCodesNames, localeNameFromCode } from '#/models/language/languageNames';
import { getInterfaceLocale, getPreferedLocale, isUsingFallbackLocale } from '#/models/language/selectors';
import { initStore } from '#/store/initStore';
import { deviceLocale } from '#test/platform/deviceLocale';
import { changeInterfaceLocale, changePreferedLocale } from './actions';
import { initI18n, type TranslationOverrides } from './initI18n';

function start(phoneTag: string | undefined, translationsOverride?: TranslationOverrides) {
  deviceLocale.tags = phoneTag ? [phoneTag] : [];
  const store = initStore();
  initI18n({ translationsOverride }).subscribe();
  return store;
}

describe('the language', () => {
  it.each([
    ['pt_BR', 'pt-br', 'pt-br'],
    ['pt-PT', 'pt', 'pt'],
    ['zh-TW', 'zh-tw', 'zh-tw'],
    ['zh-Hant-TW', 'zh', 'zh-cn'],
    ['nn-NO', 'nn', 'nb'],
    ['ca-ES', 'en', 'en'],
    [undefined, 'en', 'en'],
  ])('of a phone set to %s is stored as %s and loaded as %s', (tag, stored, loaded) => {
    const store = start(tag);

    expect(getPreferedLocale(store.getState())).toBe(stored);
    expect([i18n.language, dayjs.locale()]).toEqual([loaded, loaded]);
  });

  it.each([
    ['el', '5 Μαρτίου 2027 08:18', 'Μάρτιος'],
    ['ro', '5 martie 2027 8:18', 'martie'],
  ])('of %s writes its months as natives do', (code, inDate, alone) => {
    start(code);
    const date = dayjs('2027-03-05T08:18');
    expect([date.format('LLL'), date.format('MMMM')]).toEqual([inDate, alone]);
  });

  it('keeps a wish that the interface cannot meet, and starts again in the chosen fallback', () => {
    const { dispatch, getState } = start('de');

    dispatch(changePreferedLocale('ca')).subscribe();
    expect([getPreferedLocale(getState()), getInterfaceLocale(getState()), i18n.language]).toEqual(['ca', 'en', 'en']);
    expect(isUsingFallbackLocale(getState())).toBe(true);

    dispatch(changeInterfaceLocale('fr')).subscribe();
    i18n.changeLanguage('en');
    initI18n().subscribe();
    expect([getPreferedLocale(getState()), i18n.language]).toEqual(['ca', 'fr']);
  });

  it('gives components a new function when it changes', () => {
    const { dispatch } = start('en', { it: { cancel: 'Lascia stare' } });
    const { result } = renderHook(useTranslation);
    const before = result.current;

    act(() => void dispatch(changePreferedLocale('it')).subscribe());

    expect(result.current).not.toBe(before);
    expect(result.current('global-user:cancel')).toBe('Lascia stare');
  });

  it('is named in itself, in plain character order', () => {
    expect(['nn', 'zh'].map(localeNameFromCode)).toEqual(['Norsk nynorsk', 'zh']);
    const labels = getLangCodesNames(true).map(({ label }) => label);
    expect(labels).toEqual([...labels].sort());
  });
});

describe("an organisation's own texts", () => {
  it('apply under the loaded code, text by text', () => {
    start('no', { nb: { period: { today: 'I dag' } }, no: { save: 'Lagre' } });

    expect(translate('global-user:period.today')).toBe('I dag');
    expect(translate('global-user:period.tomorrow')).toBe('Tomorrow');
    expect(translate('global-user:save')).toBe('Save');

    start('de', { de: { login: { confirm: 'Los' } } });
    expect(translate('global-user:login.confirm')).toBe('Los');
    expect(translate('global-user:login.connect')).toBe('Sich anmelden');
  });

  it('for English do not reach the languages that fall back on it', () => {
    const { dispatch } = start('en', { en: { parameters: { cache: { title: 'On this phone' } } } });
    expect(translate('global-user:parameters.cache.title')).toBe('On this phone');

    dispatch(changePreferedLocale('sv')).subscribe();
    expect(translate('global-user:parameters.cache.title')).toBe('Offline storage');
  });

  it('reach relative times', () => {
    start('es', { es: { relativeTime: { past: '%s atrás', mm: '%d minutitos' } } });
    expect(dayjs().subtract(5, 'minute').fromNow()).toBe('5 minutitos atrás');
  });
});

describe('a look-up', () => {
  it.each([
    ['en', ['0 views', '1 view', '2 views']],
    ['fr', ['0 vue', '1 vue', '2 vues']],
  ])('takes the plural by the rule of %s', (language, texts) => {
    start(language, { fr: { viewsWithCount: '{{count}} vue', viewsWithCount_plural: '{{count}} vues' } });
    expect([0, 1, 2].map((count) => translate('global-user:viewsWithCount', { count }))).toEqual(texts);
  });

  it('follows the conventions that screens rely on', () => {
    start('en');
    const session = 'global-user:lessonsSessions';

    expect(translate('global-user:reaction', { count: 1 })).toBe('You have reacted');
    expect(translate('global-user:comment.otherAnswers', { count: 3 })).toBe('Other answers (3)');
    expect(translate('global-user:comment.respondingTo', { username: "O'Neil & co" })).toBe(
      "Responding to O'Neil & co",
    );
    expect(translate(`${session}.managers.session.nbOfSessions`, { count: 2 })).toBe('2 sessions');
    expect(
      translate(`${session}.messages.sessionStartIndication.registrationsWillOpenSecondLine`, {
        date: '1/2',
        time: '9:00',
      }),
    ).toBe('on 1/2 at 9:00');
    expect(translate('global-user:login.terms.acceptTermsLabelEnd')).toBe('');
    expect(translate(['global-user:webAppErrors.502', 'global-user:webAppErrors.generic'])).toMatch(/^An error/);
    expect(translate('global-user:session.sessionList:columns.alias', { defaultValue: '' })).toBe('User');
    expect(translate('global-user:unknown', { defaultValue: 'Mine' })).toBe('Mine');
  });
});
