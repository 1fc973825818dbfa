/*
 * Field of several lines for a question's title, with its error laid over the lower edge. It keeps
 * no text: it shows `title` and passes each change on.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { TextInput } from '#/views/components/form/TextInput';
import { bodyText, darkGrey300, divider } from '#/views/components/theme/palette';
import { FieldError } from './FieldError';

type Props = { title?: string; onChange?: (text: string) => void; error?: string };

/**
 * The default '' keeps the input controlled when the draft has no title yet.
 */
export function QuestionTitleInput({ title = '', onChange, error }: Props) {
  const name = useTranslation()('global-user:createQuestion.questionTitle.placeholder');
  return (
    <View style={styles.box}>
      <TextInput
        multiline
        value={title}
        placeholder={name}
        placeholderTextColor={darkGrey300}
        accessibilityLabel={name}
        accessibilityHint={name}
        accessibilityState={{ selected: Boolean(onChange) }}
        onChangeText={onChange}
        style={styles.field}
      />
      <FieldError error={error} style={styles.error} />
    </View>
  );
}

/**
 * The error is positioned absolutely, so the form doesn't jump when it comes or goes, and without
 * pointer events it lets a touch reach the field below.
 */
const styles = StyleSheet.create({
  box: { borderBottomWidth: 1, borderColor: divider },
  field: { height: 90, padding: 8, fontSize: 16, textAlignVertical: 'top', color: bodyText },
  error: { position: 'absolute', left: 8, bottom: 4, pointerEvents: 'none' },
});
