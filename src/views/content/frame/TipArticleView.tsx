/*
 * Lays out an article in a scroll view: a cover that can be enlarged, a title band, and then
 * either the given children or the Markdown text. The props decide whether there is a cover, and
 * the store's screen state decides its proportions.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultPicture from '#/assets/images/imagepardefault-lesson.webp';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { useAppSelector } from '#/store/hooks';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { pictureBackground } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '../markdown/MarkdownRenderer';
import { ImageWithZoom } from '../zoom/ImageWithZoom';
import { TitleBand } from './TitleBand';

type Props = {
  design: Design;
  isActive?: boolean;
  title?: string;
  /** Markdown. */
  content?: string;
  imageUrl?: string;
  highResImageUrl?: string;
  thumbnailImageUrl?: string;
  /**
   * Wins over both `imageUrl` and `hasCoverAlways`.
   */
  isImageDisabled?: boolean;
  /** Without a picture, the app's own stands in. */
  hasCoverAlways?: boolean;
  /** In the place of the text. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** An article that scrolls: a cover, a title and a text. */
export function TipArticleView(props: Props) {
  const { design, isActive, title, content, imageUrl } = props;
  // Gives the cover a ratio of 5 on a low screen and 2 otherwise.
  const isLow = useAppSelector(isLowScreen);
  // An empty `imageUrl` counts as no picture. The Markdown text appears only when `children` is
  // null or undefined; `false` also replaces it and leaves the body blank.
  return (
    // The focus lets a keyboard scroll it.
    <ScrollView
      role="article"
      aria-label={title}
      tabIndex={0}
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
    >
      {(imageUrl || props.hasCoverAlways) && !props.isImageDisabled ? (
        <AspectRatioView ratio={isLow ? 5 : 2} style={styles.cover}>
          <ImageWithZoom
            url={imageUrl}
            thumbnailUrl={props.thumbnailImageUrl}
            modalImageUrl={props.highResImageUrl}
            placeHolderImage={defaultPicture}
            containerStyle={StyleSheet.absoluteFill}
            imageStyle={StyleSheet.absoluteFill}
          />
        </AspectRatioView>
      ) : null}
      <TitleBand title={title} color={design.mainColor} />
      {props.children ?? (
        <View style={styles.body}>
          <MarkdownRenderer design={design} text={content} isActive={isActive} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The picture fills `cover` absolutely and adds no height of its own, so the height has to come
 * from the ratio.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', overflow: 'hidden', backgroundColor: pictureBackground },
  body: { padding: 15 },
});
