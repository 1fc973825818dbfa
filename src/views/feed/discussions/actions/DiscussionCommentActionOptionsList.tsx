/*
 * Lists what can be done with a comment and passes the choice on. Copy is always there; remove
 * shows for one's own comment, and report for another's if the store allows it. A press goes from
 * the row to `choose`, which calls the matching callback and then `onDone`, so that the host can
 * close the list.
 */
import Copy from 'lucide-react-native/icons/copy';
import Flag from 'lucide-react-native/icons/flag';
import Trash from 'lucide-react-native/icons/trash';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { canReportComments } from '#/models/app-context/memberOptions';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type HoverProps, withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

export type CommentOptions = { isOwnComment: boolean; onCopy: () => void; onRemove: () => void; onReport: () => void };

/**
 * Remove and report exclude each other, so at most two rows show: 2 * 45 = 90, which the host's
 * sheet, 126 high, has to hold.
 */
const ITEM_HEIGHT = 45;

const ICONS = { copy: lineIcon(Copy), remove: lineIcon(Trash), report: lineIcon(Flag) };

/**
 * Taken from the icons. An option's name also picks its callback in `choose` and its label among
 * the translations, so the three must agree.
 */
type OptionType = keyof typeof ICONS;

export function DiscussionCommentActionOptionsList(props: CommentOptions & { onDone: () => void }) {
  const canReport = useAppSelector(canReportComments);
  const choose = (type: OptionType) => {
    // `onDone` follows at once. It doesn't wait for a callback that works asynchronously, such as
    // a copy.
    ({ copy: props.onCopy, remove: props.onRemove, report: props.onReport })[type]();
    props.onDone();
  };

  return (
    <View>
      <TypeItemWithHover type="copy" onPress={choose} />
      {props.isOwnComment && <TypeItemWithHover type="remove" onPress={choose} />}
      {!props.isOwnComment && canReport && <TypeItemWithHover type="report" onPress={choose} />}
    </View>
  );
}

function TypeItem({ type, isHover, onPress }: HoverProps & { type: OptionType; onPress: (type: OptionType) => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const color = isHover ? mainColor : bodyText;
  const Icon = ICONS[type];
  return (
    <Touchable onPress={() => onPress(type)} style={styles.row}>
      <Icon fill={color} style={styles.icon} />
      <Text style={[styles.label, { color }]}>{t(`global-user:chat.commentActions.${type}`)}</Text>
    </Touchable>
  );
}

/**
 * Wrapped once, at module level. Wrapped during a render it would be a new component type each
 * time, and React would mount the rows anew.
 */
const TypeItemWithHover = withHoverEvent(TypeItem);

const styles = StyleSheet.create({
  row: {
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 24,
    outlineOffset: -2,
  },
  icon: { width: 21, height: 21 },
  label: { fontSize: 16, lineHeight: 17, letterSpacing: -0.3 },
});
