/*
 * Draws one community as a row of the chooser, with its number of users and of contents and a dot
 * while its latest actions are unseen. The contents and the seen state are selected from the store
 * by the group's id, whereas the selection comes from the caller. A press only reports the choice:
 * the row changes its look once `isSelected` comes back changed.
 */
import Newspaper from 'lucide-react-native/icons/newspaper';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNbrOfWidgetInGroupFeed } from '#/models/feed/feedItems';
import { hasSawLastFeedActions } from '#/models/feed/seen';
import { getNbrOfUserInGroup } from '#/models/user/communities';
import type { UserGroup } from '#/models/user/userGroup';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { useMinute } from '#/views/components/hooks/useMinute';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { dangerousRed500, labelText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { IconChip } from './IconChip';

type Props = {
  group: UserGroup;
  isSelected: boolean;
  /**
   * For a user without a main feed: the selected row then cannot be pressed, since clearing the
   * choice would leave no feed.
   */
  disableGroupRemoval?: boolean;
  /** Choosing the selected community again gives no group: back to the main feed. */
  onPress: (group: UserGroup | undefined) => void;
};

/**
 * Like the arrow of the button, these are created once, so that their component type stays the
 * same between renders.
 */
const UsersIcon = lineIcon(Users);
const ContentsIcon = lineIcon(Newspaper);

export function GroupChooserItem({ group, isSelected, disableGroupRemoval, onPress }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const now = useMinute();
  // The count depends on the time as well as on the group, which is why the current minute goes
  // into the selector.
  const nbContents = useAppSelector((state) => getNbrOfWidgetInGroupFeed(state, group._id, now));
  const isSeen = useAppSelector((state) => hasSawLastFeedActions(state, group._id));
  // Follows the background of the row, which is the main colour when selected and white otherwise.
  const detailColor = isSelected ? mainColorText : labelText;
  const detail = { iconSize: 14, iconColor: detailColor, textColor: detailColor, style: styles.detail };

  // Only the selected row can be disabled; the others stay pressable whatever
  // `disableGroupRemoval` says. The cross appears under the opposite condition, exactly where a
  // press clears the choice. It is a mere sign and no button of its own: the whole row takes the
  // press.
  return (
    <Touchable
      {...toggleState(isSelected)}
      disabled={isSelected && disableGroupRemoval}
      onPress={() => onPress(isSelected ? undefined : group)}
      style={[styles.row, { backgroundColor: isSelected ? mainColor : white }]}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, { color: isSelected ? mainColorText : mainColor }]}>
          {group.title}
        </Text>
        <View style={styles.details}>
          <IconTextInfo {...detail} Icon={UsersIcon} text={`${getNbrOfUserInGroup(group)} users`} />
          <IconTextInfo {...detail} Icon={ContentsIcon} text={`${nbContents} contents`} />
          {!isSeen && (
            <View role="img" aria-label={t('global-user:accessibilityLabel.feed.unseen')} style={styles.dot} />
          )}
        </View>
      </View>
      {isSelected && !disableGroupRemoval && (
        <IconChip Icon={CloseIcon} iconSize={9} color={mainColorText} iconColor={mainColor} />
      )}
    </Touchable>
  );
}

/**
 * `texts` takes the free width, which keeps the cross at the right edge and wraps a long title
 * before it. The dot's radius of 5 is more than half of its 9, so it is fully round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 12,
    padding: 14,
    borderRadius: 12,
    ...elevationStyles.lvl2,
    ...focusRingApart,
  },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold' },
  details: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  detail: { gap: 5 },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: dangerousRed500 },
});
