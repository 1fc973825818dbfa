import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { isLiveFinishedScreen } from '#/models/sessions/live/liveStatus';
import { PresenterLiveContainer } from '../remote/PresenterLiveContainer';
import type { SessionProps } from '../useSession';
import { LiveStatusRouter } from './LiveStatusRouter';

export type LiveProps = SessionProps & { design: Design; isLarge: boolean };

/** The presenter's remote stands beside the live screen on a desktop, and lies over it elsewhere. */
export function LiveSessionLayout(props: LiveProps) {
  const { isLarge, isPresenter, lessonActive, liveSession } = props;
  const hasScreen = lessonActive || isPresenter || isLiveFinishedScreen(liveSession);
  const column = isPresenter ? styles.besideRemote : styles.centred;

  // The screen comes first in both layouts, so that a resized window keeps it and the presenter's room.
  return (
    <View style={[styles.fill, isLarge && styles.row]}>
      <View style={isLarge ? column : styles.fill}>
        <View style={[styles.fill, isLarge && styles.screen]}>{hasScreen && <LiveStatusRouter {...props} />}</View>
      </View>
      {isPresenter && <PresenterLiveContainer {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row-reverse', backgroundColor: '#F8F8F8' },
  besideRemote: { flex: 2 },
  centred: { flex: 1, alignItems: 'center' },
  screen: { width: 650 },
});
