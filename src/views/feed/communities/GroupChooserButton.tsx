/*
 * Shows the chosen community as a pill that opens a modal for choosing another. The outer
 * component supplies the groups and the filter key of the feed, the middle one ties the choice to
 * the stored filters, and the inner one keeps only whether the modal is open. A choice goes from
 * the modal through `choose` and `onChange` to the store, and comes back from there as the
 * selected group.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFilters } from '#/models/app-context/filters';
import { getMainFeedEnabled } from '#/models/design/selectors';
import { FILTER_KEYS, type FilterKey } from '#/models/filters/filterKeys';
import type { Id } from '#/models/types';
import { getFluxUserGroups } from '#/models/user/communities';
import type { UserGroup } from '#/models/user/userGroup';
import { updateFilter } from '#/services/app-context/filters';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { focusRingApart, hitslop } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { useDesign } from '#/views/components/theme/useDesign';
import { GroupChooserModal } from './GroupChooserModal';
import { IconChip } from './IconChip';

type InnerProps = {
  groups: readonly UserGroup[];
  /** None stands for the main feed. */
  selectedGroup?: UserGroup;
  /**
   * Gets undefined when the user goes back to the main feed.
   */
  onChange: (group: UserGroup | undefined) => void;
  /**
   * Swaps the two design colours of the pill.
   */
  reverseColor?: boolean;
  /** There is no main feed to go back to. */
  disableGroupRemoval?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Callers of the connected button get the id instead of the group. They may pass a filter key, a
 * callback or both.
 */
type Props = Omit<InnerProps, 'onChange'> & { filterKey?: FilterKey; onChange?: (groupId: Id | undefined) => void };

/**
 * Made once, outside the components: an icon type created while rendering would be a new type each
 * time and remount.
 */
const ArrowIcon = lineIcon(ChevronDown, { strokeWidth: 3 });

/** Chooses the community whose feed is shown, where there is no sidebar for it. */
export function TimelineGroupChooserBtn() {
  const groups = useAppSelector(getFluxUserGroups);
  const hasMainFeed = useAppSelector(getMainFeedEnabled);
  if (groups.length === 0) return null;
  return <GroupChooserButton filterKey={FILTER_KEYS.FEED} groups={groups} disableGroupRemoval={!hasMainFeed} />;
}

/** With a `filterKey`, the choice is the `groupId` of that set of filters. */
export function GroupChooserButton({ filterKey, onChange, ...props }: Props) {
  const dispatch = useAppDispatch();
  // Undefined without a `filterKey`; the selected group is then the caller's to pass. A given
  // `selectedGroup` also wins over the filter, and an id that is not among the groups selects
  // none.
  const groupId = useAppSelector((state) => filterKey && getFilters(state, filterKey).groupId);
  return (
    <GroupChooserButtonInner
      {...props}
      selectedGroup={props.selectedGroup ?? props.groups.find(({ _id }) => _id === groupId)}
      onChange={(group) => {
        onChange?.(group?._id);
        // The filter holds null, not undefined, for no community.
        if (filterKey) dispatch(updateFilter({ filterKey, filter: 'groupId', value: group?._id ?? null }));
      }}
    />
  );
}

export function GroupChooserButtonInner({ onChange, reverseColor, style, ...choice }: InnerProps) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const [isOpen, setIsOpen] = useState(false);
  // `ground` fills the pill and `ink` draws the label and the discs. The icons on the discs take
  // `ground` again, so they look cut out.
  const [ground, ink] = reverseColor ? [mainColorText, mainColor] : [mainColor, mainColorText];

  // Serves the modal and the cross alike. For the cross the modal is already closed, and closing
  // it again changes nothing.
  const choose = (group: UserGroup | undefined) => {
    onChange(group);
    setIsOpen(false);
  };

  // The cross stands beside the opener and not inside it, so pressing it does not open the modal
  // as well. The modal is mounted only while open, and so its search starts afresh each time.
  return (
    <View style={[styles.pill, { backgroundColor: ground }, style]}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(true)} style={styles.opener}>
        <IconChip Icon={ArrowIcon} color={ink} iconColor={ground} />
        <Text numberOfLines={1} style={[styles.label, { color: ink }]}>
          {choice.selectedGroup?.title ?? t('global-user:groups.mainGroup')}
        </Text>
      </Touchable>
      {choice.selectedGroup && !choice.disableGroupRemoval && (
        <Touchable
          accessibilityLabel={t('global-user:accessibilityLabel.feed.backToMain')}
          hitSlop={hitslop}
          onPress={() => choose(undefined)}
          style={styles.cross}
        >
          <IconChip Icon={CloseIcon} iconSize={9} color={ink} iconColor={ground} />
        </Touchable>
      )}
      {isOpen && <GroupChooserModal {...choice} onGroupChange={choose} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

/**
 * Opener and label may shrink, so a long title is cut within the 290 of the pill and leaves room
 * for the cross. The cross is pulled 12 to the left, into the opener's right padding of 16.
 */
const styles = StyleSheet.create({
  pill: { height: 40, maxWidth: 290, flexDirection: 'row', borderRadius: 20, ...elevationStyles.lvl4 },
  opener: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 9,
    paddingRight: 16,
    borderRadius: 20,
    ...focusRingApart,
  },
  label: { flexShrink: 1, fontSize: 15, fontWeight: 'bold' },
  cross: { justifyContent: 'center', marginLeft: -12, paddingHorizontal: 9, borderRadius: 20, ...focusRingApart },
});
