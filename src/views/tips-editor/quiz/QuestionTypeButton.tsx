/*
 * Draws a rounded toggle for one question type and reports that type when pressed. It keeps no
 * state: the parent decides what is selected, through the current value or an explicit flag.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Question } from '#/models/quizz/question';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { darkGrey200, darkGrey300, white } from '#/views/components/theme/palette';

type Props = {
  /**
   * Left out for the button that stands for no question; onPress then receives undefined.
   */
  type?: Question['type'];
  /** The question's type. */
  value?: Question['type'];
  /** In place of the type's own name. */
  text?: string;
  /**
   * Can only switch the button on. False doesn't override a type that equals the value.
   */
  isSelected?: boolean;
  mainColor?: string;
  onPress: (type: Question['type']) => void;
};

export function QuestionTypeButton({ type, value, text, isSelected, mainColor, onPress }: Props) {
  const t = useTranslation();
  // A button without a type relies on isSelected alone. Otherwise two undefined values would count
  // as a match.
  const isOn = isSelected || (type !== undefined && type === value);
  // Narrows the type to those with a translated name, which the key built below needs. Another
  // type is shown by its raw value.
  const isNamed = type === 'simple' || type === 'truefalse' || type === 'order';
  return (
    <Touchable
      {...toggleState(isOn)}
      hitSlop={HIT_SLOP}
      onPress={() => onPress(type)}
      style={[styles.button, isOn && { borderColor: mainColor, backgroundColor: mainColor }]}
    >
      <Text style={[styles.label, isOn && styles.on]}>
        {text ?? (isNamed ? t(`global-user:createQuestion.questionType.${type}`) : type)}
      </Text>
    </Touchable>
  );
}

/**
 * Widens the area that reacts to touch beyond the edges: 10 above and below a height of 36 make
 * 56.
 */
const HIT_SLOP = 10;

const styles = StyleSheet.create({
  button: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: darkGrey200,
    ...focusRingApart,
  },
  label: { fontSize: 15, color: darkGrey300 },
  on: { color: white },
});
