import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Chapter } from '#/models/chapters/chapter';
import { getChapterDescription } from '#/models/chapters/chapterContent';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

type Props = {
  chapter: Chapter;
  lineHeight?: number;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  linearGradient?: LinearGradientProps['colors'];
};

const white = (opacity: number) => `rgba(255,255,255,${opacity})`;
const FADE_TO_WHITE = [white(0), white(0.4), ...[0.5, 0.6, 0.7, 0.8, 0.9, 1, 1].map(white)] as const;

/** The description in full; without one, as much of the content as fits, fading out. */
export function ChapterDescriptionPreview({ chapter, lineHeight = 18, style, containerStyle, linearGradient }: Props) {
  const { height, onLayout } = useLayout();
  if (!chapter.description && !chapter.content) return null;

  const textStyle = [styles.text, { lineHeight }, style];
  if (chapter.description) return <Text style={textStyle}>{getChapterDescription(chapter)}</Text>;

  const lines = Math.floor(height / lineHeight);
  return (
    <View aria-hidden onLayout={onLayout} style={[styles.excerpt, containerStyle]}>
      {lines > 0 && (
        <Text numberOfLines={lines} style={textStyle}>
          {getChapterDescription(chapter)}
        </Text>
      )}
      <LinearGradient colors={linearGradient ?? FADE_TO_WHITE} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { width: '100%', fontSize: 14, color: bodyText, backgroundColor: '#fff' },
  excerpt: { flex: 1, overflow: 'hidden' },
});
