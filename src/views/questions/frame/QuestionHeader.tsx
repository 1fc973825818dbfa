/*
 * Puts the question's picture, when it has one, above its title. The ground takes the design's
 * `mainColorText` because the title itself is written in `mainColor`.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { selectAnswerImage } from '#/models/quizz/rules/questionImages';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { pictureBackground } from '#/views/components/theme/palette';
import { ImageWithZoom } from '#/views/content/zoom/ImageWithZoom';
import { QuestionTitleText } from './QuestionTitleText';

type Props = { question: Question; design: Design; isActive?: boolean };

export function QuestionHeader({ question, design, isActive }: Props) {
  // An image map is played on its picture, which its view draws itself.
  const url = question.type === QUESTION_TYPES.IMAGE_MAP ? undefined : selectAnswerImage(question, 'site');

  // Without a url the whole box is left out, so no empty ground shows above the title. With one,
  // the box keeps a ratio of 2, and the 'mobile' image serves as the thumbnail of the 'site' one.
  return (
    <View style={[styles.header, { backgroundColor: design.mainColorText }]}>
      {url ? (
        <AspectRatioView ratio={2} style={styles.pictureBox}>
          <ImageWithZoom
            url={url}
            thumbnailUrl={selectAnswerImage(question, 'mobile')}
            containerStyle={styles.picture}
            imageStyle={styles.picture}
          />
        </AspectRatioView>
      ) : null}
      <QuestionTitleText content={question.title} design={design} isActive={isActive} />
    </View>
  );
}

/**
 * Container and image both take the full size of the box, which sets the dimensions and hides what
 * goes past its edges.
 */
const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  pictureBox: { width: '100%', overflow: 'hidden', backgroundColor: pictureBackground },
  picture: { width: '100%', height: '100%' },
});
