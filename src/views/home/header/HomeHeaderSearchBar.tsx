import { useIsFocused } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import { goToLessonSearch } from '#/navigation/actions/pages';
import { useAppDispatch } from '#/store/hooks';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { RoundedSearchInput } from '#/views/components/search/RoundedSearchInput';

type Props = { design: Design; containerStyle?: StyleProp<ViewStyle> };

/** Empty again each time the learner comes back to the home. */
export function HomeHeaderSearchBar({ design, containerStyle }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [text, setText] = useKeptState('search in the header', '');
  if (!isFocused && text) setText('');

  return (
    <RoundedSearchInput
      design={design}
      value={text}
      onChange={setText}
      onReset={() => setText('')}
      onSubmit={() => dispatch(goToLessonSearch(text))}
      style={containerStyle}
    />
  );
}
