import BellOff from 'lucide-react-native/icons/bell-off';
import BellRing from 'lucide-react-native/icons/bell-ring';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { isWatchingDiscussion } from '#/models/discussions/selectors';
import type { Id } from '#/models/types';
import { toggleWatchOnDiscussion } from '#/services/discussions/actions';
import { defaultSuccessToast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { darkGrey200 } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '#/views/content/media/AnimatedIconButton';

type Props = Partial<ComponentProps<typeof AnimatedIconButton>> & { discussionId: Id; design: Design };

const WatchingIcon = lineIcon(BellRing);
const NotWatchingIcon = lineIcon(BellOff);

/** Turns the notifications of one discussion on and off. */
export function DiscussionToggleWatcherBtn({ discussionId, design, btnStyle, iconStyle, ...button }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isWatching = useAppSelector((state) => isWatchingDiscussion(state, discussionId));

  const toggle = () => {
    const text = t(`global-user:comment.watcher.${isWatching ? 'unwatchSuccess' : 'watchSuccess'}`);
    dispatch(toggleWatchOnDiscussion(discussionId))
      .pipe(toastOnFailure())
      .subscribe(() => defaultSuccessToast({ text }));
  };

  return (
    <AnimatedIconButton
      accessibilityLabel={t(`global-user:accessibilityLabel.${isWatching ? 'unwatchDiscussion' : 'watchDiscussion'}`)}
      Icon={isWatching ? WatchingIcon : NotWatchingIcon}
      iconColor={isWatching ? design.mainColor : darkGrey200}
      bgColor={darkGrey200}
      onPress={toggle}
      {...button}
      btnStyle={[styles.button, btnStyle]}
      iconStyle={[styles.icon, iconStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20 },
  icon: { width: 16, height: 16 },
});
