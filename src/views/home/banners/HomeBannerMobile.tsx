/*
 * Builds the banner of the smaller screens: a picture behind, and in front a row with the
 * learner's avatar between two buttons for practice. The design decides which picture it is, and
 * that in turn decides how far down the row starts. Each button dispatches its own navigation.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { goToMemorize, goToObjective } from '#/navigation/actions/practice';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundIconButton } from '#/views/components/buttons/RoundIconButton';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';
import { MemorizeIcon, SprintIcon } from '../practiceIcons';
import { HomeBannerCurved } from './picture/HomeBannerCurved';
import { HOME_BANNER_RATIO } from './picture/HomeBannerImage';
import { HomeBannerLegacy } from './picture/HomeBannerLegacy';

/** How far the learner's avatar reaches up into the picture. */
const OVERLAP = 76.5;

/** The organisation's picture, and in it the learner between a sprint and a drill. */
export function HomeBannerMobile({ design, isTablette }: { design: Design; isTablette: boolean }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { width } = useAppSelector(getWindowDimensions);
  // A missing image and an empty one both count as no banner and lead to the legacy picture.
  const hasBanner = Boolean(design.homeBannerImage?.length);
  const legacyPadding = isTablette ? 110 : 40;
  // What the two buttons have in common. Each adds its own icon, text and press after the spread.
  const button = {
    iconColor: design.mainColor,
    textColor: design.mainColor,
    iconStyle: styles.icon,
    btnStyle: styles.button,
    textStyle: styles.label,
  };

  // The curved picture is absolute and takes up no room, so the row's padding makes the room
  // instead. On a window 400 wide the picture is 400 / (200 / 63) = 126 high, and the padding is
  // 126 - 76.5 = 49.5. The legacy picture has a fixed padding, 110 on a tablet and 40 elsewhere,
  // whatever the width.
  return (
    <View>
      {hasBanner ? (
        <HomeBannerCurved design={design} style={styles.picture} />
      ) : (
        <HomeBannerLegacy design={design} isTablette={isTablette} />
      )}
      <View style={[styles.actions, { paddingTop: hasBanner ? width / HOME_BANNER_RATIO - OVERLAP : legacyPadding }]}>
        <RoundIconButton
          {...button}
          Icon={SprintIcon}
          text={t('global-user:home.pomodoro')}
          onPress={() => dispatch(goToObjective())}
        />
        <ProfileAvatarProgress
          size={130}
          circleSize={3}
          isAvatarImage
          withAvatarsModal
          pointsBackgroundColor={design.mainColor}
          pointsTextColor={design.mainColorText}
        />
        <RoundIconButton
          {...button}
          Icon={MemorizeIcon}
          text={t('global-user:challenge.memorize')}
          onPress={() => dispatch(goToMemorize())}
        />
      </View>
    </View>
  );
}

/**
 * Aligning to flex-end sets the buttons by the foot of the taller avatar, and their bottom margin
 * then lifts them by 16.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  actions: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  // A long word widens its disc.
  button: { flexShrink: 1, width: 'auto', minWidth: 62, paddingHorizontal: 7, marginBottom: 16 },
  label: { maxWidth: '100%' },
  icon: { width: 25, height: 25, marginBottom: 2 },
});
