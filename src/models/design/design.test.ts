import * as Types from '#/store/ActionTypes';
import { answered, configOf, continueWith, stateAfter, withDesign } from '#test/stateAfter';
import { alpha, darken, getContrastRatio, getSetOfColor, halfLuminance, isContrastRatioAcceptable } from './colors';
import { DEFAULT_DESIGN } from './design';
import { getImageUrlWithType } from './images';
import { getDesign, getLogo, isInHighContrast } from './selectors';

describe('the design', () => {
  const branded = (name: string) =>
    configOf(name, { design: { ...DEFAULT_DESIGN, name, companyLogo: [{ type: 'original', url: `${name}.png` }] } });
  const both = stateAfter(answered(Types.FETCH_ALL_DESIGNS, { allConfigs: [branded('north'), branded('south')] }));

  it.each([
    [undefined, 'south', 'south.png'],
    [branded('north')._id, 'north', 'north.png'],
    [branded('gone')._id, 'south', undefined],
  ])('with %s picked is %s, with the logo %s', (designId, name, logo) => {
    const state = continueWith(both, { type: Types.SELECT_DESIGN, designId });
    expect([getDesign(state).name, getLogo(state)]).toEqual([name, logo]);
  });

  it("is the built-in one with the host's changes for an organisation that has none", () => {
    const state = stateAfter(
      { type: Types.OVERRIDE_DEFAULT_DESIGN, overrideDesign: { mainColor: '#111111' } },
      { type: Types.INIT_DESIGN, design: configOf('bare') },
    );
    expect(getDesign(state)).toEqual({ ...DEFAULT_DESIGN, mainColor: '#111111' });
  });

  it('takes the high-contrast colours that it has, and stays one object while the profile changes', () => {
    const state = stateAfter(
      withDesign({
        mainColor: '#003780',
        mainColorText: '#f8f8ff',
        highContrast: { mainHighContrastColor: '#000000', mainHighContrastColorText: '' },
      }),
      answered(Types.LOGIN, { highContrastMode: true }),
    );
    expect(getDesign(state)).toMatchObject({ mainColor: '#000000', mainColorText: '#f8f8ff' });
    expect(getDesign(continueWith(state, { type: Types.ADD_POINTS_SUCCESS_LESSON, points: 10 }))).toBe(
      getDesign(state),
    );
  });

  it.each([
    ['its own', DEFAULT_DESIGN.highContrast],
    ['a pale one', { mainHighContrastColor: '#ffe000', mainHighContrastColorText: '#000000' }],
  ])('can be read in high contrast with %s', (_pair, highContrast) => {
    const state = stateAfter(
      withDesign({ ...DEFAULT_DESIGN, highContrast }),
      answered(Types.LOGIN, { highContrastMode: true }),
    );
    const { mainColor, mainColorText } = getDesign(state);
    for (const other of ['#ffffff', mainColorText]) {
      expect(getContrastRatio(mainColor, other)).toBeGreaterThanOrEqual(4.5);
    }
  });

  it('stays as it is in high contrast without colours for it', () => {
    const plain = withDesign({ ...DEFAULT_DESIGN, highContrast: { mainHighContrastColor: '' } });
    const state = stateAfter(plain, answered(Types.LOGIN, { highContrastMode: true }));
    expect([getDesign(state), isInHighContrast(state)]).toEqual([getDesign(stateAfter(plain)), false]);
  });
});

describe('a "mobile" picture, with "site" to fall back on', () => {
  const image = (type: string) => ({ type, url: type });
  const unfinished = (type: string) => ({ ...image(type), integration: { canvas: { designId: 'd' } } });

  it.each([
    [[image('original'), image('site'), image('mobile')], 'mobile'],
    [[image('original'), image('site'), unfinished('mobile')], 'site'],
    [[image('original')], 'original'],
    [[image('tiny'), unfinished('original')], undefined],
    [null, undefined],
  ])('among %j is %s', (images, expected) => {
    expect(getImageUrlWithType(images, 'mobile', 'site')).toBe(expected);
  });
});

describe('colours', () => {
  it('are made translucent in a form that every platform reads', () => {
    expect([alpha('#003780', 0.5), alpha('#003780', 0)]).toEqual(['rgba(0,55,128,0.5)', 'rgba(0,55,128,0.1)']);
  });

  it('are compared and moved by their relative luminance', () => {
    expect(getContrastRatio('#ffffff', '#000000')).toBe(21);
    expect(getContrastRatio(halfLuminance('#003780'), '#000000')).toBeCloseTo(11, 0);
    expect(isContrastRatioAcceptable(undefined, undefined, 0)).toBe(false);
  });

  it('are spread from the first to the last', () => {
    expect(getSetOfColor(['#000000', '#ffffff'], 3)).toEqual(['#000000', '#777777', '#ffffff']);
    expect(getSetOfColor(['#003780'], 1)).toEqual(['#003780']);
  });

  it('that are mistyped end no screen', () => {
    expect([darken('navy blue', 1), alpha('', 0.5), getContrastRatio('navy blue', '#ffffff')]).toEqual([
      'navy blue',
      '',
      0,
    ]);
  });
});
