/*
 * Renders the media nodes of a markdown tree. An image node becomes an audio player or a zoomable
 * picture, and a video node becomes an embed or, failing that, plain text. Both rules ignore the
 * rendered children and work from the node's content and attributes, with styles and flags from
 * the context.
 */
import { View } from 'react-native';
import { SERVICES } from '#/models/markdown/embedLines';
import { Text } from '#/views/components/text/Text';
import { AudioPlayer } from '../../audio/AudioPlayer';
import { ImageWithZoom } from '../../zoom/ImageWithZoom';
import { LessonEmbed } from '../embeds/LessonEmbed';
import { TipsEmbed } from '../embeds/TipsEmbed';
import { boxPart } from '../markdownStyles';
import { OfflineImage } from '../OfflineImage';
import type { RenderRules } from '../ruleTypes';

export const mediaRules = {
  image: ({ content: alt, attributes: { src } }, _children, { styles, isActive }) => {
    if (!src) return null;
    // The alt text decides: `audio` and `audio-intro` give a player, but `Audio` gives a picture,
    // as the test minds capitals.
    if (alt.startsWith('audio')) {
      return (
        <View style={boxPart(styles.audioWrapper)}>
          <AudioPlayer key={src} uri={src} isActive={isActive} />
        </View>
      );
    }
    return (
      <ImageWithZoom
        key={src}
        url={src}
        accessibilityLabel={alt}
        ImageComponent={OfflineImage}
        containerStyle={boxPart(styles.image)}
      />
    );
  },

  video: ({ content, attributes }, _children, { styles, textStyle, selectable, useEmbedItems }) => {
    const { serviceName, videoID = '' } = attributes;
    if (serviceName === SERVICES.KELVORA_CAPSULE)
      return <LessonEmbed key={videoID} lessonId={videoID} isEmbed={useEmbedItems} />;
    if (serviceName === SERVICES.KELVORA_TIPS)
      return <TipsEmbed key={videoID} tipsId={videoID} isEmbed={useEmbedItems} />;
    // For any other service the node's content is shown as text, and `styles.root` wins over
    // `textStyle` where both set a property.
    return (
      <Text selectable={selectable} style={[textStyle, styles.root]}>
        {content}
      </Text>
    );
  },
} satisfies RenderRules;
