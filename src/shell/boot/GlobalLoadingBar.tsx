import { StyleSheet } from 'react-native';
import { isLoadingCategories } from '#/models/categories/selectors';
import { isLoadingAnyLessons } from '#/models/lessons/selectors';
import { isLoadingTips } from '#/models/tips/tipsSelectors';
import { isLoadingTracks } from '#/models/tracks/selectors';
import { useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import * as Animatable from '#/views/components/animation/animatable';
import { IndeterminateProgressBar } from '#/views/components/progress/IndeterminateProgressBar';
import { useDesign } from '#/views/components/theme/useDesign';
import { hasUnansweredCompulsoryField } from '../logged/gates';

export function GlobalLoadingBar() {
  const isLoading = useAppSelector(isLoadingContent);
  const { mainColor } = useDesign();

  return (
    <Animatable.View
      mounted={isLoading}
      animation="slideInDown"
      unmountAnimation="fadeOut"
      duration={375}
      style={styles.bar}
    >
      <IndeterminateProgressBar color={mainColor} />
    </Animatable.View>
  );
}

/** A profile that is to be completed first gives up the load that the login has begun. */
const isLoadingContent = (state: RootState) =>
  !hasUnansweredCompulsoryField(state) &&
  (isLoadingAnyLessons(state) || isLoadingTips(state) || isAwaitingCategories(state) || isLoadingTracks(state));

/** Their own loader is due before they are asked for, which on the login they never are. */
const isAwaitingCategories = (state: RootState) => isLoadingCategories(state) && state.categories.status === 'loading';

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
