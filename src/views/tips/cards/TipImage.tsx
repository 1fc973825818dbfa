import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, StyleSheet } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getTipCoverAddress } from '#/models/tips/editing/tipFiles';
import type { Tip } from '#/models/tips/tip';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import { isTipComplete } from '#/models/tips/viewings/viewingSelectors';
import { useScaleAnimation } from '#/views/components/animation/triggeredAnimations';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { RectangularChip } from '#/views/components/text/RectangularChip';
import { pictureBackground, scrim, white } from '#/views/components/theme/palette';
import { TipAuthorLine } from './tipParts';

type Props = {
  tip: Tip;
  tipActive?: TipsActive;
  design?: Design;
  /** Width over height. */
  ratio?: number;
  showAuthor?: boolean;
  /** A tip that has been seen bears a tick in place of the word. */
  showIcon?: boolean;
  scaleAnimTriggered?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SHADE = ['rgba(0, 0, 0, 0.5)', 'transparent', 'transparent'] as const;

export function TipImage({
  tip,
  tipActive,
  design,
  ratio = 1,
  showAuthor,
  showIcon,
  scaleAnimTriggered,
  style,
}: Props) {
  const t = useTranslation();
  const zoom = useScaleAnimation({ trigger: scaleAnimTriggered, from: 1, to: 1.08 });
  const isSeen = isTipComplete(tipActive);
  return (
    <AspectRatioView ratio={ratio} style={[styles.box, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, isSeen && styles.seen, zoom]}>
        <CachedImage
          url={getTipCoverAddress(tip)}
          placeHolderImage={defaultLessonPicture}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      {showAuthor && (
        <TipAuthorLine
          tip={tip}
          profileImageSize={15}
          textColor={white}
          iconStyle={[styles.portrait, { borderColor: design?.mainColor }]}
          textStyle={styles.alias}
          style={styles.author}
        />
      )}
      {isSeen && <RectangularChip showIcon={showIcon} text={t('global-user:tips.achievedLabel')} style={styles.chip} />}
    </AspectRatioView>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 4, backgroundColor: pictureBackground },
  seen: { opacity: 0.6 },
  author: { position: 'absolute', top: 6, left: 6, right: 6 },
  portrait: { borderWidth: 1, borderRadius: 999, backgroundColor: white },
  alias: { fontSize: 11, textShadowColor: scrim, textShadowRadius: 2 },
  chip: { position: 'absolute', left: 5, bottom: 5 },
});
