import { StyleSheet, View } from 'react-native';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { selectDenormalizedPoints } from '#/models/quizz/rules/imageMap';
import { pinOn } from '#/models/quizz/rules/imageMapPlay';
import { useLayout } from '#/views/components/hooks/useLayout';
import type { FeedbackProps } from '../questionProps';
import { ImageMapCanvas } from './ImageMapCanvas';

/** The picture with all that there was to find, as large as there is room for. */
export function SolvedImageMap({ question, design, answer }: Pick<FeedbackProps, 'question' | 'design' | 'answer'>) {
  const { width, height, onLayout } = useLayout();
  const size = Math.floor(Math.min(width, height));
  return (
    <View testID="image-map-area" onLayout={onLayout} style={styles.area}>
      {size > 0 && (
        <ImageMapCanvas
          readOnly
          question={question}
          design={design}
          answer={answer}
          size={size}
          successPoints={selectDenormalizedPoints(question.choices, size, size, true).map(pinOn)}
          errorPoints={EMPTY_LIST}
          acceptedAnswersPoints={EMPTY_LIST}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
});
