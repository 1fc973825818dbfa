import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getStartActions } from '#/models/lessons/startPage';
import type { BlockProps } from '../useLessonStartProps';
import { ACTION_BUTTONS, isOffered } from './actionButtons';

type Props = BlockProps<'design' | 'user' | 'allLessonsActive' | 'integrationType' | 'now'> & {
  style?: StyleProp<ViewStyle>;
  btnStyles?: StyleProp<ViewStyle>;
  btnIconStyles?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

export function LessonStartActionButtons(props: Props) {
  const { lesson, design, user } = props;
  const actions = getStartActions(lesson, props.allLessonsActive, props.integrationType, props.now).filter(isOffered);
  if (actions.length === 0) return null;

  return (
    <View style={[styles.column, props.style]}>
      {actions.map((action) => {
        const ActionBtn = ACTION_BUTTONS[action];
        return (
          <ActionBtn
            key={action}
            {...{ lesson, design, user }}
            btnStyle={[styles.button, props.btnStyles]}
            iconStyle={props.btnIconStyles}
            textStyle={[styles.text, props.btnTextStyle]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  button: { width: 260, marginVertical: 5 },
  text: { fontSize: 18, lineHeight: 22 },
});
