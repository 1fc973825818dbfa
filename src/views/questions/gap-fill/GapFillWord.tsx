import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { type Gap, IGapType, WORDSET_GAP_TYPES } from '#/models/quizz/question';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';
import { secondaryText } from '#/views/components/theme/palette';

export type TypedWord = { readonly tag: string; readonly text: string; readonly goToNext: boolean };

/** What is the same for all the gaps of a sentence. */
export type GapHandling = {
  mainColor?: string;
  isActive?: boolean;
  readOnly?: boolean;
  onWordSelected?: (tag: string) => void;
  /** Called at every key, as the screen may go without the field being left, and when the field is submitted. */
  onWordValidated?: (word: TypedWord) => void;
};

type Props = GapHandling & {
  gap: Gap;
  /** What has been recorded for the gap. */
  label: string;
  /** Counted from 1. */
  position: number;
  isFirst: boolean;
  isSelected: boolean;
};

/** A gap's control. One that asks for a number has none. */
export function GapFillWord(props: Props) {
  if (WORDSET_GAP_TYPES.has(props.gap.type)) return <GapFillWordSet {...props} />;
  return props.gap.type === IGapType.FREE_TEXT ? <GapFillWordFreeText {...props} /> : null;
}

function GapFillWordSet({ gap, label, position, isSelected, isActive, readOnly, mainColor, onWordSelected }: Props) {
  const t = useTranslation();
  const isCurrent = isSelected && !readOnly;
  const name = `${t('global-user:lesson.chapter.quizz.gapfill.word')} ${position}`;

  useEffect(() => {
    if (isCurrent && isActive) Keyboard.dismiss();
  }, [isCurrent, isActive]);

  return (
    <Touchable
      aria-label={label ? `${name}: ${label}` : name}
      {...toggleState(isCurrent)}
      disabled={readOnly}
      hitSlop={8}
      onPress={() => onWordSelected?.(gap.tag)}
      style={[styles.slot, isCurrent ? styles.selected : styles.underlined, { borderColor: mainColor }]}
    >
      <Text style={styles.text}>{label}</Text>
    </Touchable>
  );
}

function GapFillWordFreeText(props: Props) {
  const { gap, isSelected, readOnly, mainColor, onWordValidated } = props;
  const { tag } = gap;
  const t = useTranslation();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(props.label);
  const isCurrent = isSelected && !readOnly;
  // A question never opens the keyboard over a sentence that has not been read yet.
  const takesFocus = isCurrent && props.isActive && !props.isFirst;

  useEffect(() => {
    if (takesFocus) input.current?.focus();
  }, [takesFocus]);

  const type = (next: string) => {
    setText(next);
    onWordValidated?.({ tag, text: next, goToNext: false });
  };

  return (
    <View
      style={[styles.slot, styles.field, isCurrent ? styles.selected : styles.underlined, { borderColor: mainColor }]}
    >
      <TextInput
        ref={input}
        aria-label={`${t('global-user:accessibilityLabel.quizz.wordValue')} ${props.position}`}
        accessibilityHint={t('global-user:accessibilityLabel.quizz.wordValueHint')}
        value={readOnly ? props.label : text}
        readOnly={readOnly}
        allowFontScaling={false}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        submitBehavior="submit"
        // A browser knows only the older name.
        blurOnSubmit={false}
        onChangeText={type}
        onFocus={() => props.onWordSelected?.(tag)}
        onSubmitEditing={() => onWordValidated?.({ tag, text, goToNext: true })}
        style={[styles.text, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { minWidth: 60, maxWidth: '100%', minHeight: 32, justifyContent: 'center' },
  selected: { paddingHorizontal: 4, borderWidth: 2, borderStyle: 'dotted', borderRadius: 4 },
  underlined: { paddingHorizontal: 6, paddingTop: 2, borderBottomWidth: 2 },
  field: { width: 220 },
  text: { fontSize: 20, lineHeight: 24, textAlign: 'center', color: secondaryText },
  input: { width: '100%', height: 28, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
