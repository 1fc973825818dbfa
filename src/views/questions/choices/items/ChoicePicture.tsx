/*
 * Shows the picture of a choice with rounded corners, giving the image both its usual address and
 * a mobile one as thumbnail. The caller's style comes last, so it sets the size and may override
 * the corners.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Choice } from '#/models/quizz/question';
import { selectAnswerImage } from '#/models/quizz/rules/questionImages';
import { CachedImage } from '#/views/components/images/CachedImage';

type Props = { choice: Choice; label?: string; style: StyleProp<ViewStyle> };

export function ChoicePicture({ choice, label, style }: Props) {
  return (
    <CachedImage
      url={selectAnswerImage(choice)}
      thumbnailUrl={selectAnswerImage(choice, 'mobile')}
      accessibilityLabel={label}
      style={[styles.picture, style]}
    />
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 5 } });
