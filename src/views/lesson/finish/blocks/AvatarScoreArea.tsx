/*
 * Shows the learner's picture inside a progress ring with the score beneath it, animated in two
 * steps. The store gives the current points and the next avatar, and from these and the points won
 * comes a split into progress before the lesson and gain. The first ring draws the earlier
 * progress, and its completion sets the one flag that starts the second ring and the score's
 * progression.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { darken } from '#/models/design/colors';
import type { Avatar } from '#/models/profile/avatar';
import { getAvatarGain } from '#/models/profile/avatarGain';
import { userNextAvatar } from '#/models/profile/avatarLevels';
import { pointsWon } from '#/models/progress/points';
import { getUserProfile } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { ErrorBoundary } from '#/views/components/ErrorBoundary';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import type { BlockProps } from './blockProps';
import { getAvatarSvg } from './getAvatarSvg';
import { ProgressRing, RING_WIDTH } from './ProgressRing';
import { ScoreArea } from './ScoreArea';

type Props = BlockProps & { avatar?: Avatar; size: number; tintColor?: string; bgColor?: string };

/** The ring fills to where the learner stood; then it goes on by what was won, and the points follow. */
export function AvatarScoreArea(props: Props) {
  // The work sits in a child component because an error boundary catches only what is thrown below
  // it. A failure in the calculation or the drawing then stays within this half of the block.
  return (
    <View style={styles.half}>
      <ErrorBoundary showError>
        <RingAndScore {...props} />
      </ErrorBoundary>
    </View>
  );
}

function RingAndScore({ avatar, size, tintColor, bgColor = white, ...result }: Props) {
  const { mainColor, mainColorText } = useDesign();
  const { points = 0, fields } = useAppSelector(getUserProfile);
  const nextAvatar = useAppSelector((state) => userNextAvatar(state));
  const [hasFilled, setHasFilled] = useState(false);

  const { before, gain } = getAvatarGain(points, pointsWon(result.lesson, result.lessonActive), avatar, nextAvatar);
  // Only the first '~' is removed, so '~/me.png' becomes '/me.png'. If nothing is left, as with
  // '~' alone, the base64 picture is used. Without a thumbnail_url the base64 field is not looked
  // at.
  const photo = fields?.thumbnail_url && (fields.thumbnail_url.replace('~', '') || fields.thumbnail_url_base64);
  // With neither photo nor avatar there is no ring, so its completion callback never runs. The
  // score then has to show its progression at once, which is why showProgression also tests this
  // value.
  const hasRing = Boolean(photo || avatar);
  // An avatar with its own image gets a margin of 10, others 30: at size 90 that makes 80 or 60.
  const avatarSize = size - (avatar?.base64Image ? 10 : 30);

  // The second ring starts where the first one ends. Multiplying by 3.6 turns a percentage into
  // degrees, so a fill of 50 before the lesson rotates the gain by 180. A photo takes the avatar's
  // place in the disc, and only then is the avatar handed to the score area.
  return (
    <>
      {hasRing && (
        <View
          aria-hidden
          style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: bgColor }]}
        >
          {photo ? (
            <ProfilePicture imageUrl={photo} size={size - RING_WIDTH} />
          ) : (
            getAvatarSvg(avatar, { width: avatarSize, height: avatarSize })
          )}
          <ProgressRing
            size={size}
            fill={before}
            color={tintColor ?? mainColor}
            trackColor={darken(mainColorText, 0.3)}
            onAnimationComplete={() => setHasFilled(true)}
          />
          {hasFilled && <ProgressRing size={size} fill={gain} color={mainColor} rotation={before * 3.6} />}
        </View>
      )}
      <ScoreArea
        {...result}
        points={points}
        avatar={photo ? avatar : undefined}
        showProgression={hasFilled || !hasRing}
      />
    </>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center' },
});
