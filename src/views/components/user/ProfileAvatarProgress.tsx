/*
 * Gathers the user's points, levels and picture from the store and draws them as a disc, a ring
 * around it and a badge of points. The current and the next level set how far the ring is filled,
 * and go to the window of all levels when a press opens it. Whether the whole can be pressed is
 * decided last, from the caller's handler, the levels at hand and `isTouchable`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import { getAvatarProgress, getAvatars, userAvatar, userNextAvatar } from '#/models/profile/avatarLevels';
import { getPicturedSelf } from '#/models/profile/selectors';
import { getUserProfile, selectProfilePicture } from '#/models/user/selectors';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '../buttons/Touchable';
import { ErrorBoundary } from '../ErrorBoundary';
import { Ring } from '../progress/Ring';
import { pictureBackground, ringTrack } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { AvatarImage } from './AvatarImage';
import { PointsBadge } from './PointsBadge';
import { ProfilePicture } from './ProfilePicture';

type Props = {
  size: number;
  /**
   * The thickness of the ring. It still makes the picture a little smaller when the ring is
   * hidden.
   */
  circleSize?: number;
  tintColor?: string;
  backgroundColor?: string;
  /** The picture of the level, in place of the learner's own. */
  isAvatarImage?: boolean;
  hideScore?: boolean;
  scoreInsideCircle?: boolean;
  pointsBackgroundColor?: string;
  pointsTextColor?: string;
  hideProgressCircle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Without `onPress`, a press on the picture of the level opens all levels. */
  withAvatarsModal?: boolean;
  /**
   * When false, it switches off the caller's `onPress` too.
   */
  isTouchable?: boolean;
};

/** The learner's own picture, in a ring that fills on the way to the next level, with their points. */
export function ProfileAvatarProgress(props: Props) {
  // The hooks and selectors run in a component of their own because a boundary catches only what
  // its descendants throw, not an error in the component that renders it.
  return (
    <ErrorBoundary>
      <AvatarProgress {...props} />
    </ErrorBoundary>
  );
}

function AvatarProgress(props: Props) {
  const { size, circleSize = 4, isAvatarImage, isTouchable = true } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const profile = useAppSelector(getPicturedSelf);
  const { points = 0 } = useAppSelector(getUserProfile);
  const avatars = useAppSelector(getAvatars);
  const avatar = useAppSelector(userAvatar);
  const nextAvatar = useAppSelector((state) => userNextAvatar(state));

  // Passes on the values of the current render, together with the function that closes the window
  // again.
  const showLevels = () => {
    const onClose = () => dispatch(hidePortal(PORTALS.AVATARS_MODAL));
    dispatch(
      showPortal(PORTALS.AVATARS_MODAL, {
        profile: { points },
        avatars,
        userAvatar: avatar,
        userNextAvatar: nextAvatar,
        onClose,
      }),
    );
  };
  // All three are needed: with the learner's own picture, or before there are any levels, a press
  // has nothing to open.
  const opensLevels = isAvatarImage && props.withAvatarsModal && avatars.length > 0;
  // The caller's handler takes the place of the window; the two never run together.
  const onPress = props.onPress ?? (opensLevels ? showLevels : undefined);

  // With a size of 100 and a ring of 4 the disc is 90 wide: the ring takes 4 on each side, and 1
  // more stays free between the two. Without the ring it is 96.
  const innerSize = props.hideProgressCircle ? size - circleSize : size - 2 * (circleSize + 1);
  const picture = (
    <View aria-hidden style={[styles.disc, { width: innerSize, height: innerSize }]}>
      {isAvatarImage ? (
        <AvatarImage avatar={avatar} style={StyleSheet.absoluteFill} />
      ) : (
        <ProfilePicture profile={profile} size={innerSize} fallbackToAvatar />
      )}
    </View>
  );
  // When the disc shows the level, the learner's own picture moves into the badge, provided that
  // they have one. Otherwise the badge would repeat the disc or show a substitute.
  const content = (
    <>
      {props.hideProgressCircle ? (
        picture
      ) : (
        <Ring
          size={size}
          thickness={circleSize}
          fill={getAvatarProgress(points, avatar, nextAvatar)}
          color={props.tintColor ?? design.mainColor}
          trackColor={props.backgroundColor ?? ringTrack}
        >
          {picture}
        </Ring>
      )}
      {!props.hideScore && (
        <PointsBadge
          points={points}
          design={design}
          profile={profile}
          showProfilePic={isAvatarImage && Boolean(selectProfilePicture(profile))}
          backgroundColor={props.pointsBackgroundColor}
          textColor={props.pointsTextColor}
          style={props.scoreInsideCircle && styles.scoreInside}
        />
      )}
    </>
  );

  // Without anything to do on a press, a plain view is drawn, so that it does not pose as a
  // button.
  if (!onPress || !isTouchable) return <View style={[styles.root, props.containerStyle]}>{content}</View>;
  // The disc is hidden from screen readers, so the label names the level in words. At level `Leaf`
  // with 120 points it starts with "Leaf, 120"; without a name, only the points remain. It holds
  // the points even when the badge is hidden.
  const label = [avatar?.name, `${points} ${t('global-user:pointShort', { count: points })}`]
    .filter(Boolean)
    .join(', ');
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.root, props.containerStyle]}>
      {content}
    </Touchable>
  );
}

/**
 * The large radius makes the disc round at any usual size, and the hidden overflow cuts the square
 * picture to that shape.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  disc: { overflow: 'hidden', borderRadius: 999, backgroundColor: pictureBackground },
  scoreInside: { position: 'absolute', bottom: 30 },
});
