/*
 * Checks which form of a level's picture wins when several are present, and what is drawn when
 * there is none.
 */
import { screen } from '@testing-library/react-native';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { CachedImage } from '../images/CachedImage';
import { SvgFromXml } from '../images/SvgFromXml';
import { AvatarImage } from './AvatarImage';
import { BuiltInAvatar } from './BuiltInAvatar';

/**
 * Each fixture adds one form to the one before, so a case also proves that the new form beats all
 * the lower ones.
 */
const named = { _id: 'a', rank: 1, points: 0, name: 'Sprout' };
const drawn = { ...named, svgIcon: '<svg viewBox="0 0 1 1"/>' };
const embedded = { ...drawn, base64Image: 'data:image/png;base64,AA==' };
/**
 * Only an original is on offer here, and it must be taken although the component asks for a low
 * resolution.
 */
const uploaded = { ...embedded, images: [{ type: 'original', url: '/level.png' }] };

it.each([
  ['an uploaded picture', uploaded, CachedImage, { url: '/level.png' }],
  ['else an embedded one', embedded, CachedImage, { url: embedded.base64Image }],
  ['else a drawing', drawn, SvgFromXml, { xml: drawn.svgIcon }],
  ['else the built-in level of its name', named, BuiltInAvatar, { name: 'Sprout' }],
  ['a neutral figure before the levels are known', undefined, BuiltInAvatar, { name: undefined }],
] as const)('shows %s', (_, avatar, View, props) => {
  initStore();
  renderWithStore(<AvatarImage avatar={avatar} />);
  // Looks for the component by its type, which also tells a drawing from a built-in figure;
  // `findByType` throws unless exactly one matches.
  expect(screen.UNSAFE_root.findByType(View).props).toMatchObject(props);
});
