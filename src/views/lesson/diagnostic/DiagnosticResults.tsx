import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { Quizz } from '#/models/quizz/quizz';
import { Button } from '#/views/components/buttons/Button';
import { Placeholder } from '#/views/components/Placeholder';
import { white } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  lesson: Lesson;
  quizz: Quizz | readonly Quizz[];
  hasMultipleQuizz?: boolean;
  isEntryQuizz?: boolean;
  graphLabelText: string;
  onPress: () => void;
};

/** Covers the view that it is mounted in. */
export function DiagnosticResults({ design, graphLabelText, onPress }: Props) {
  const t = useTranslation();
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <Placeholder feature={graphLabelText} />
      <Button
        label={t('global-user:close')}
        onPress={onPress}
        bgColor={design.mainColor}
        textColor={design.mainColorText}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { paddingBottom: 24, backgroundColor: white } });
