import type { ReactElement } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { SessionCardProps } from './LessonSessionHorizontalItem';
import { LessonSessionHorizontalItem } from './LessonSessionHorizontalItem';

type CardsProps = SessionCardProps & { sessions: readonly LessonSession[] };

/** Any number of dates, one under the other. */
export function LessonSessionHorizontalList(
  props: CardsProps & ScrollViewProps & { ListHeaderComponent?: ReactElement },
) {
  const { sessions, lesson, design, actualUser, ...list } = props;
  return (
    <FlatList
      {...list}
      data={sessions}
      keyExtractor={({ _id }) => _id}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => <LessonSessionHorizontalItem {...{ lesson, design, actualUser }} session={item} />}
    />
  );
}

/** A few dates, within something that scrolls. */
export function SessionCards({ sessions, ...card }: CardsProps) {
  return (
    <View style={styles.cards}>
      {sessions.map((session) => (
        <LessonSessionHorizontalItem key={session._id} {...card} session={session} />
      ))}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ cards: { gap: 12 }, gap: { height: 12 } });
