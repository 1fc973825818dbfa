/*
 * Draws the levels that need no picture from the organisation: a name is looked up in a fixed
 * table, which gives an icon and its two colours. A name outside the table, or none at all, ends
 * in the neutral figure, so something is drawn in each case. `isBuiltInAvatar` asks the same
 * table, so its answer always agrees with what is drawn.
 */
import Bean from 'lucide-react-native/icons/bean';
import Flower from 'lucide-react-native/icons/flower';
import Flower2 from 'lucide-react-native/icons/flower-2';
import Leaf from 'lucide-react-native/icons/leaf';
import Mountain from 'lucide-react-native/icons/mountain';
import Shrub from 'lucide-react-native/icons/shrub';
import Sprout from 'lucide-react-native/icons/sprout';
import TreeDeciduous from 'lucide-react-native/icons/tree-deciduous';
import TreePine from 'lucide-react-native/icons/tree-pine';
import Trees from 'lucide-react-native/icons/trees';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { pageBackground, white } from '../theme/palette';

/** The ten levels that come with the app, lowest first, by the name that an avatar without a picture must have. */
const LEVELS = new Map([
  ['Seed', { Drawing: Bean, color: '#8a5a2b', backgroundColor: '#f6ead9' }],
  ['Sprout', { Drawing: Sprout, color: '#4f8a10', backgroundColor: '#eef8dc' }],
  ['Leaf', { Drawing: Leaf, color: '#1f8a4c', backgroundColor: '#dff5e6' }],
  ['Bud', { Drawing: Flower2, color: '#c2571a', backgroundColor: '#ffebdc' }],
  ['Blossom', { Drawing: Flower, color: '#c2356f', backgroundColor: '#fde4ee' }],
  ['Shrub', { Drawing: Shrub, color: '#0f7f7a', backgroundColor: '#d8f3f1' }],
  ['Oak', { Drawing: TreeDeciduous, color: white, backgroundColor: '#3f9b5c' }],
  ['Cedar', { Drawing: TreePine, color: white, backgroundColor: '#1d6f6a' }],
  ['Forest', { Drawing: Trees, color: '#d9f5c9', backgroundColor: '#17492f' }],
  ['Summit', { Drawing: Mountain, color: '#ffd66b', backgroundColor: '#14284b' }],
]);

const NEUTRAL = { Drawing: UserRound, color: '#7d8b95', backgroundColor: pageBackground };

/**
 * The match is exact and minds the case: `Sprout` is found, `sprout` is not. An absent name
 * becomes the empty string, which is not in the table.
 */
export const isBuiltInAvatar = (name = '') => LEVELS.has(name);

/** Fills its parent with the level of that name, or with a neutral figure. */
export function BuiltInAvatar({ name = '' }: { name?: string }) {
  // A name is data, and a `Map` finds only its own entries; a plain object would also answer to
  // `constructor`.
  const { Drawing, color, backgroundColor } = LEVELS.get(name) ?? NEUTRAL;
  return (
    <View style={[styles.background, { backgroundColor }]}>
      <Drawing size="58%" color={color} strokeWidth={1.6} />
    </View>
  );
}

/**
 * `flex: 1` takes its size from the parent, so the parent needs a height of its own.
 */
const styles = StyleSheet.create({ background: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
