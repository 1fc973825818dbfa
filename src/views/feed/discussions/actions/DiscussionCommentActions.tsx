/*
 * Wraps a post so that a long press or the button beside it opens a bottom sheet with the
 * comment's options. Both ways in share one `isOpen` state, and a swipe, a press on the overlay or
 * a chosen option sets it back. With `disableActions` the long press, the button and the sheet all
 * go, and only the post is left.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { type ReactNode, useState } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { lineIcon } from '#/views/components/icons/icon';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { newNeutral50 } from '#/views/components/theme/palette';
import { type CommentOptions, DiscussionCommentActionOptionsList } from './DiscussionCommentActionOptionsList';

/**
 * `children` is the post itself. The comment's own options pass through to the list untouched.
 */
type Props = CommentOptions & { disableActions?: boolean; containerStyle?: StyleProp<ViewStyle>; children: ReactNode };

const MoreIcon = lineIcon(EllipsisVertical);

/** A long press opens the sheet. A post holds buttons and so can't be one: keys and screen readers get theirs beside it. */
export function DiscussionCommentActions({ disableActions, containerStyle, children, ...options }: Props) {
  const t = useTranslation();
  // Says only what the learner asked for. `disableActions` is checked again where the sheet is
  // drawn, so a sheet that is open when the actions become disabled goes at once.
  const [isOpen, setIsOpen] = useState(false);
  const label = t('global-user:accessibilityLabel.comments.actions');
  const open = () => setIsOpen(true);
  const close = () => setIsOpen(false);

  return (
    <View style={[styles.row, containerStyle]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        delayLongPress={350}
        onLongPress={disableActions ? undefined : open}
        style={styles.post}
      >
        {children}
      </Pressable>
      {!disableActions && (
        <IconButton
          Icon={MoreIcon}
          accessibilityLabel={label}
          fill={newNeutral50}
          onPress={open}
          style={styles.button}
          iconStyle={styles.icon}
        />
      )}
      {isOpen && !disableActions && (
        <BottomSheet
          label={label}
          height={126}
          keyboardAvoidingViewEnabled={Platform.OS !== 'android'}
          onSwipeClose={close}
          onOverlayPress={close}
        >
          <DiscussionCommentActionOptionsList {...options} onDone={close} />
        </BottomSheet>
      )}
    </View>
  );
}

/**
 * The post takes the width that the button leaves. Its cursor stays the ordinary one, since in a
 * browser a pressable would show a hand over the whole text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  post: { flex: 1, cursor: 'auto' },
  button: { width: 24, height: 32, marginRight: -6, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
});
