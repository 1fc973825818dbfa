/*
 * Lays out the inside of a tip card: one body for video tips, and a small and a large one for news
 * tips. All are put together from the cover and the shared pieces of tipParts, and hold no state.
 * They share one cover style, whose ratio of 2 to 1 gives the height from the width, so the card
 * does not jump when the picture arrives.
 */
import { StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { alpha } from '#/models/design/colors';
import type { Tip } from '#/models/tips/tip';
import { getTipCoverImageUrl } from '#/models/tips/tipContent';
import { BlurredBackgroundImage } from '#/views/components/images/BlurredBackgroundImage';
import { CachedImage } from '#/views/components/images/CachedImage';
import { pictureBackground } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipCoverImageWithZoom } from '#/views/tips/viewer/content/TipCoverImageWithZoom';
import { AuthorName, SeeAll, TipExcerpt, TranslateTipsButton } from './tipParts';

/** Of a video tip. Most are filmed upright: the whole picture stands on a blurred copy of itself. */
export function TipsWidgetContent({ tip, isLarge }: { tip: Tip; isLarge: boolean }) {
  const address = getTipCoverImageUrl(tip);
  // A path to a local file becomes undefined, and the default picture is then handed over as the
  // placeholder. Plain http passes only for the two local hosts, and the character after the host
  // must be a colon or a slash, so a longer name that merely begins with localhost is refused. The
  // test is a const declared further down, which works because it is first called at render, after
  // the module has been evaluated.
  const url = address && isOnServer(address) ? address : undefined;
  // The order is the order of painting: blurred copy, dark veil, sharp picture. With the veil
  // last, the sharp picture would be darkened too. In a cover of 300 x 150, an upright 9:16
  // picture is about 84 wide, and the blurred copy fills the rest.
  return (
    <View style={styles.column}>
      <View style={styles.cover}>
        <BlurredBackgroundImage imageUrl={url} blurRadius={20} style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <CachedImage url={url} placeHolderImage={defaultLessonPicture} resizeMode="contain" style={styles.picture} />
      </View>
      <AuthorName author={tip.author} />
      <TipExcerpt tip={tip} nbrOfLines={4} />
      {isLarge && <SeeAll />}
      <TranslateTipsButton tip={tip} />
    </View>
  );
}

/** Not a file of the phone that filmed the tip. Only the development server may do without https. */
const isOnServer = (address: string) => /^(https|http:\/\/(localhost|127\.0\.0\.1)[:/])/.test(address);

export function TipsNewsWidgetContentSmall({ tip }: { tip: Tip }) {
  const { mainColor } = useDesign();
  // The tint comes after styles.cover in the array and so replaces its background colour.
  return (
    <View style={styles.column}>
      <View style={[styles.cover, { backgroundColor: alpha(mainColor, 0.15) }]}>
        <TipCoverImageWithZoom imageUrl={getTipCoverImageUrl(tip)} useZoom={false} style={styles.picture} />
      </View>
      <AuthorName author={tip.author} />
      <TipExcerpt tip={tip} nbrOfLines={3} />
      <TranslateTipsButton tip={tip} />
    </View>
  );
}

export function TipsNewsWidgetContentLarge({ tip }: { tip: Tip }) {
  const { mainColor } = useDesign();
  // The cover stands beside the texts, at most half of the row: in a row of 600 the width of 365
  // is cut to 300, and the height follows as 150. The tint is set on the picture here and not on
  // the cover.
  return (
    <View style={styles.row}>
      <View style={[styles.cover, styles.sideCover]}>
        <TipCoverImageWithZoom
          imageUrl={getTipCoverImageUrl(tip)}
          style={[styles.picture, { backgroundColor: alpha(mainColor, 0.15) }]}
        />
      </View>
      <View style={[styles.column, styles.beside]}>
        {tip.author && (
          <View style={styles.authorLine}>
            <AuthorName author={tip.author} />
            <TranslateTipsButton tip={tip} />
          </View>
        )}
        <TipExcerpt tip={tip} nbrOfLines={4} />
        <SeeAll />
      </View>
    </View>
  );
}

/**
 * The veil has only a colour; its position comes from absoluteFill where it is used. The picture's
 * 100% refers to the cover, which therefore needs its ratio to have a height.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 20 },
  beside: { flex: 1 },
  authorLine: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  cover: { aspectRatio: 2, overflow: 'hidden', borderRadius: 10, backgroundColor: pictureBackground },
  sideCover: { width: 365, maxWidth: '50%' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.16)' },
  picture: { width: '100%', height: '100%' },
});
