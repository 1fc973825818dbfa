import { Keyboard, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ACTIVATION_CODE_LENGTH, isActivationCodeOf } from '#/models/lessons/accessCodes';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { useAppDispatch } from '#/store/hooks';
import { LessonActivationCodeInput } from '#/views/catalogue/scanner/LessonActivationCodeInput';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import type { BlockProps } from '../useLessonStartProps';

type Props = BlockProps<'user'> & { style?: StyleProp<ViewStyle>; inputStyle?: StyleProp<TextStyle> };

/** The right code starts the lesson, and a started lesson is open. */
export function LessonStartCodeActivation({ lesson, user, style, inputStyle }: Props) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useKeptState(`code of ${lesson._id}`, '');
  const isWrongCode = code.length >= ACTIVATION_CODE_LENGTH && !isActivationCodeOf(lesson, code);

  const onCodeChange = (typed: string) => {
    setCode(typed);
    if (isActivationCodeOf(lesson, typed)) dispatch(startLesson(user, lesson));
    if (typed.length >= ACTIVATION_CODE_LENGTH) Keyboard.dismiss();
  };

  return <LessonActivationCodeInput {...{ code, isWrongCode, onCodeChange, inputStyle }} wrapperStyle={style} />;
}
