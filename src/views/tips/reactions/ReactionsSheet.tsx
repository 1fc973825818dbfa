/*
 * Shows a list of users with their reactions, in a container chosen by screen size. Both
 * containers wrap the same `Reactions` body, which shows a spinner, a failure message with a
 * retry, or the header and rows. The data, the header and the open state belong to the caller:
 * this code only calls `onClose` and relies on the caller to unmount it. Pressing a user opens the
 * profile and closes the list.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import type { Mood } from '#/models/tips/moods/moods';
import { MOOD_METRICS_SET } from '#/models/tips/moods/moods';
import type { Id } from '#/models/types';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { IconButton } from '#/views/components/buttons/IconButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { PulseSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, divider, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import type { PicturedUser } from '#/views/components/user/ProfilePicture';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { MoodDisc } from './MoodDisc';

type ReactionRow = {
  /**
   * The user's id. It serves as the list key and as the profile to open, so it must not occur
   * twice in one list.
   */
  readonly value: Id;
  readonly label?: string;
  /**
   * Decides which disc lies on the picture. A type whose metric is not in `MOOD_METRICS_SET` gets
   * no disc.
   */
  readonly type: Mood;
  readonly user?: PicturedUser;
};

type Props = {
  label: string;
  usersReactions: readonly ReactionRow[];
  header: ReactNode;
  /**
   * Takes precedence over `onRetry`: while it is true the spinner shows, even if a retry is given.
   */
  isLoading?: boolean;
  /** Given when the reactions could not be loaded. */
  onRetry?: () => void;
  onClose: () => void;
};

/**
 * Used both for the height of a row and for the positions given to the list, which must agree, or
 * scrolling would land on the wrong rows.
 */
const ITEM_HEIGHT = 60;
/**
 * Room for five rows and the header: 5 * 60 + 54 = 354. The 54 repeats the height in
 * `styles.header`, so change them together.
 */
const SHEET_HEIGHT = 5 * ITEM_HEIGHT + 54;

/** Who has reacted: in a dialog on a large screen, in a sheet on a small one. */
export function ReactionsSheet(props: Props) {
  // The two branches are different components, so crossing the size limit while open remounts the
  // content and loses the scroll position. State kept by the caller, such as the active tab,
  // survives.
  return useAppSelector(isLargeScreen) ? <ReactionsLarge {...props} /> : <ReactionsSmall {...props} />;
}

/**
 * The sheet closes by a swipe or a press on the overlay, so the cross is left out. Dragging starts
 * from the top only, which leaves vertical moves over the rows to the list.
 */
function ReactionsSmall(props: Props) {
  const { label, onClose } = props;
  return (
    <BottomSheet label={label} height={SHEET_HEIGHT} dragFromTopOnly onSwipeClose={onClose} onOverlayPress={onClose}>
      <Reactions {...props} hideCloseCross listContentContainerStyle={styles.clearOfEdge} />
    </BottomSheet>
  );
}

function ReactionsLarge(props: Props) {
  return (
    <ModalWindow label={props.label} animationType="fade" onBack={props.onClose}>
      <View style={styles.layer}>
        <Backdrop onPress={props.onClose} />
        <View style={styles.card}>
          <Reactions {...props} />
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * The caller's header is shown only once loading has ended without failure, so it need not handle
 * those two states. While the spinner or the failure message shows there is no cross either, and
 * closing is left to the surrounding container.
 */
function Reactions(props: Props & { hideCloseCross?: boolean; listContentContainerStyle?: StyleProp<ViewStyle> }) {
  const { onRetry, onClose } = props;
  const t = useTranslation();
  const { mainColor } = useDesign();
  // The early returns stay below the hooks, as the same mounted component passes from loading to
  // failed or loaded.
  if (props.isLoading) return <PulseSpinner color={mainColor} style={styles.centred} />;
  if (onRetry) return <LoadFailure onRetry={onRetry} style={styles.centred} />;
  return (
    <>
      <View style={styles.header}>
        {props.header}
        {!props.hideCloseCross && (
          <IconButton
            Icon={CloseIcon}
            accessibilityLabel={t('global-user:close')}
            fill={mainColor}
            onPress={onClose}
            iconStyle={styles.cross}
          />
        )}
      </View>
      <UniversalFlatlist
        data={props.usersReactions}
        keyExtractor={({ value }) => value}
        getItemLayout={(_, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })}
        renderItem={({ item }) => <ReactionUserItem row={item} onUserPress={onClose} />}
        contentContainerStyle={props.listContentContainerStyle}
      />
    </>
  );
}

/**
 * With profile pages disabled the row still shows the user but does not respond to presses.
 */
function ReactionUserItem({ row, onUserPress }: { row: ReactionRow; onUserPress: () => void }) {
  const dispatch = useAppDispatch();
  const hasProfiles = useAppSelector(areProfilePagesEnabled);
  // The profile is pushed before the list closes. Without the second call the list would stay
  // mounted after the navigation.
  const openProfile = () => {
    dispatch(pushUserProfilePage({ profileId: row.value }));
    onUserPress();
  };
  return (
    <Touchable disabled={!hasProfiles} onPress={openProfile} style={styles.row}>
      <View>
        <ProfilePicture profile={row.user} size={40} fallbackToAvatar />
        {MOOD_METRICS_SET.has(`${row.type}s`) && <MoodDisc mood={row.type} style={styles.mood} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {row.label}
      </Text>
    </Touchable>
  );
}

/**
 * `clearOfEdge` adds 1.5 * 60 = 90 below the last row in the sheet, so that it can be scrolled
 * well clear of the bottom.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: 600, height: SHEET_HEIGHT, overflow: 'hidden', borderRadius: 12, backgroundColor: white },
  centred: { margin: 'auto' },
  clearOfEdge: { paddingBottom: 1.5 * ITEM_HEIGHT },
  header: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: divider,
  },
  cross: { width: 16, height: 16 },
  row: {
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: divider,
    outlineOffset: -2,
  },
  mood: { position: 'absolute', right: -4, bottom: -2 },
  name: { flex: 1, fontSize: 15, color: darkGrey500 },
  title: { fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
});

/**
 * Shared with the headers that callers build, so that their titles look alike.
 */
export const reactionsTitleStyle = styles.title;
