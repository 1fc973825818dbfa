import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { TodoTask } from '#/models/chapters/pageContents';
import { dateChange } from '#/models/helpers/dates';
import type { TaskTracking } from '#/models/progress/lessonActive';
import { Inert } from '#/platform/input/Inert';
import { BouncyCheckbox } from '#/views/components/form/BouncyCheckbox';
import { Text } from '#/views/components/text/Text';
import { darkBlue100, darkBlue200, darkBlue500, kelvoraYellow400, white } from '#/views/components/theme/palette';

type Props = {
  task: TodoTask;
  taskTracking?: TaskTracking;
  /** The task before it is not done. */
  disabled: boolean;
  /** The lesson is over. */
  toggleDisabled: boolean;
  onCheck: (entry: TaskTracking) => void;
};

export function TodoTaskLine({ task, taskTracking, disabled, toggleDisabled, onCheck }: Props) {
  const t = useTranslation();
  const done = Boolean(taskTracking?.done);
  const isFixed = disabled || toggleDisabled;
  const toggle = () =>
    onCheck({
      ...taskTracking,
      guid: task.guid,
      done: !done,
      optional: task.optional,
      clientCheckDate: dateChange(taskTracking?.clientCheckDate),
    });

  // In a browser, the space bar presses only what has the role of a button.
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== ' ' || isFixed) return;
    event.preventDefault();
    toggle();
  };

  return (
    <Pressable
      role="checkbox"
      aria-checked={done}
      aria-label={task.label}
      disabled={isFixed}
      {...(Platform.OS === 'web' && { onKeyDown })}
      style={[styles.line, done && styles.doneLine]}
      onPress={toggle}
    >
      <Inert when style={styles.box}>
        <BouncyCheckbox size={30} isChecked={done} fillColor={darkBlue200} disabled={isFixed} onPress={toggle} />
      </Inert>
      <Text style={[styles.label, (done || disabled) && styles.faint, done && styles.struck]}>{task.label}</Text>
      <View style={styles.notes}>
        {disabled && <Text style={styles.note}>{t('global-user:lesson.chapter.todoList.previousTaskMandatory')}</Text>}
        {task.optional && <Text style={styles.note}>{t('global-user:lesson.chapter.todoList.optionalTask')}</Text>}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: darkBlue200,
    backgroundColor: white,
  },
  doneLine: { borderColor: darkBlue100, backgroundColor: darkBlue100 },
  box: { flexGrow: 0, flexBasis: 30 },
  label: { flex: 1, fontSize: 14, lineHeight: 19, fontWeight: 'bold', textAlign: 'left', color: darkBlue500 },
  faint: { color: darkBlue200 },
  struck: { textDecorationLine: 'line-through' },
  notes: { position: 'absolute', right: 12, bottom: 3, flexDirection: 'row', gap: 8 },
  note: { fontSize: 9, fontWeight: 'bold', color: kelvoraYellow400 },
});
