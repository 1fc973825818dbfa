/*
 * Renders one pressable row for each action that useLessonActions allows for the lesson, in the
 * order the hook gives. A press first runs the action through the same hook and then tells the
 * caller, which can close its menu. The icon and label of a row come from a table keyed by the
 * kind of action, and its sizes from one of two style sheets. Hover state is added around the row,
 * so the row itself only has to pick a colour.
 */
import Heart from 'lucide-react-native/icons/heart';
import HeartOff from 'lucide-react-native/icons/heart-off';
import Presentation from 'lucide-react-native/icons/presentation';
import Share from 'lucide-react-native/icons/share-2';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type HoverProps, withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { type LessonActionKind, useLessonActions } from './useLessonActions';

/**
 * LessonActionModal multiplies this by the number of actions to size its sheet, so the normal rows
 * must keep exactly this height.
 */
export const ITEM_HEIGHT = 48;
export const SMALL_ITEM_HEIGHT = 34;

type Props = {
  lesson: Lesson;
  /** The colour of the row under the pointer. */
  mainColor?: string;
  /** Called as soon as the action has started. */
  onTypePress?: (kind: LessonActionKind) => void;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LessonActionsList({ lesson, mainColor, onTypePress, small, style }: Props) {
  const { kinds, run } = useLessonActions(lesson);
  // The action runs before the callback, so a caller that closes the menu there doesn't unmount
  // the list ahead of the dispatch.
  const choose = (kind: LessonActionKind) => {
    run(kind);
    onTypePress?.(kind);
  };
  return (
    <View style={style}>
      {kinds.map((kind) => (
        <HoverableRow key={kind} kind={kind} small={small} hoverColor={mainColor} onPress={() => choose(kind)} />
      ))}
    </View>
  );
}

/**
 * The Record type makes a new LessonActionKind a type error until it has an icon and a label here.
 * The icons are wrapped once at module load, so each stays the same component across renders.
 */
const LOOKS: Record<LessonActionKind, { Icon: IconComponent; label: TextKey }> = {
  'create-live': { Icon: lineIcon(Presentation), label: 'global-user:lessonStart.actions.createLive' },
  'add-to-playlist': { Icon: lineIcon(Heart), label: 'global-user:lessonStart.actions.addToFavorite' },
  'remove-from-playlist': { Icon: lineIcon(HeartOff), label: 'global-user:lessonStart.actions.removeFromFavorite' },
  share: { Icon: lineIcon(Share), label: 'global-user:lessonStart.actions.share' },
};

type RowProps = HoverProps & { kind: LessonActionKind; small?: boolean; hoverColor?: string; onPress: () => void };

function Row({ kind, small, hoverColor, isHover, onPress }: RowProps) {
  const t = useTranslation();
  const { Icon, label } = LOOKS[kind];
  // Without a hoverColor, or with no pointer over the row, the icon and the label both keep the
  // body colour.
  const color = (isHover && hoverColor) || bodyText;
  const sizes = small ? smallSizes : normalSizes;
  return (
    <Touchable onPress={onPress} style={[styles.row, sizes.row]}>
      <Icon fill={color} style={sizes.icon} />
      <Text numberOfLines={1} style={[sizes.text, { color }]}>
        {t(label)}
      </Text>
    </Touchable>
  );
}

/**
 * Wrapped once, outside the list: wrapping during a render would make a new component type each
 * time and remount the rows.
 */
const HoverableRow = withHoverEvent(Row);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

const normalSizes = StyleSheet.create({
  row: { height: ITEM_HEIGHT, gap: 14, paddingHorizontal: 20 },
  icon: { width: 21, height: 21 },
  text: { fontSize: 16 },
});

const smallSizes = StyleSheet.create({
  row: { height: SMALL_ITEM_HEIGHT, gap: 8, paddingHorizontal: 12 },
  icon: { width: 14, height: 14 },
  text: { fontSize: 13 },
});
